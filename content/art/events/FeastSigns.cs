using Lanterns.Content.Icons;
using Lanterns.Content.Kit;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Events;

/// <summary>Event pictures with text: titles, and the rockets that are buttons of the great firework.</summary>
internal static class FeastSigns
{
    public const float RocketWidth = 460, RocketHeight = 150;

    public static readonly Dictionary<string, SKColor> Papers = new()
    {
        ["gold"] = Palette.Gold,
        ["red"] = Rgb(0xE4523E),
        ["teal"] = Teal,
        ["indigo"] = Rgb(0x5660B8),
        ["violet"] = Violet,
        ["brown"] = Rgb(0xB07A4C),
    };

    /// <summary>A paper rocket that has flown in from the right. Its fuse still glows outside the screen.</summary>
    public static void Rocket(this Painter p, string paper, string icon, string words)
    {
        SKColor colour = Papers[paper];
        using SKAutoCanvasRestore placed = p.At(0, 75);
        SKPath tube = Block(78, -47, 330, 94, 16), nose = Shape("M84 -60 L14 0 L84 60 Z").Softened(14);
        p.Shadow(tube, 8, 7, .42f);
        p.Rod("M300 30 H456", Rgb(0xC89060), 9, 4);
        foreach (float side in new[] { -1f, 1 })
        {
            p.Solid(Shape($"M350 {side * 40} L418 {side * 66} L408 {side * 34} Z").Softened(5), Rgb(0xF8E8C8), 4, 4);
        }
        p.Solid(tube, colour, 5, 7);
        using (p.Inside(tube))
        {
            for (int i = 0; i < 2; i++)
            {
                p.Fill(Shape($"M{356 + i * 34} -60 h16 l-26 130 h-16 Z"), Cream.Fade(.85f));
            }
            p.Fill(Block(78, -46, 330, 30), SKColors.White.Fade(.17f));
        }
        p.Solid(nose, paper == "gold" ? Rgb(0xE4523E) : Palette.Gold, 5, 6);
        p.Solid(Circle(108, 0, 44), Paper, 4.5f, 4);
        p.Icon(icon, 108, 0, 62);
        p.Text(words, 252, 0, new Lettering(43, Cream) { HanSize = 42, Round = true }.Outlined(colour.Line(), 3.6f, 3), room: 186);
    }

    /// <summary>A large title on the sky, with a smaller line below.</summary>
    public static void FeastTitle(this Painter p, string title, string line, bool isNight)
    {
        SKColor[] sheen = isNight ? [Rgb(0xFFFFFF), Rgb(0xE6DCFF), Rgb(0xB9A4F4)] : [Rgb(0xFFFDF0), Rgb(0xFFE79C), Rgb(0xF58A44)];
        SKColor night = isNight ? Rgb(0x2A1E62) : Rgb(0x4A1238), rim = isNight ? Rgb(0x6A58C0) : Rgb(0xD8442E);
        var look = new Lettering(92, Cream) { HanSize = 96, Serif = true, Sheen = sheen };
        p.Text(title, 410, 74, look.Outlined(night, 13, 8), room: 770);
        p.Text(title, 410, 74, look.Outlined(rim, 6), room: 770);
        p.Text(line, 410, 158, new Lettering(37, Cream) { HanSize = 36, Round = true }.Outlined(night, 5), room: 780);
    }
}
