using Lanterns.Content.Icons;
using Lanterns.Content.Kit;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Events;

/// <summary>
/// Pictures for the feast of thanks: letters on a line, one for each island that has written back, and envelopes that are
/// buttons.
/// </summary>
internal static class Notes
{
    public const float Size = 140;

    /// <summary>The number of different letters.</summary>
    public const int Kinds = 4;

    private static readonly SKColor[] Seals = [Coral, Teal, Palette.Gold, Violet];

    /// <summary>An opened letter that hangs from a peg.</summary>
    public static void Hanging(Painter p, int kind)
    {
        using SKAutoCanvasRestore swung = p.At(70, 12, turn: new[] { -5, 3, -2, 6 }[kind]);
        SKPath sheet = Block(-48, 4, 96, 112, 6);
        p.Shadow(sheet, 5, 6, .35f);
        p.Solid(sheet, Rgb(0xFFF8E6), 4, 4);
        for (int i = 0; i < 4; i++)
        {
            p.Stroke($"M-34 {30 + i * 16} H{34 - (i == 3 ? 26 : i * 5 % 12)}", Rgb(0x9A86B8), 4);
        }
        p.Solid(Circle(26, 94, 13), Seals[kind], 3.5f, 3);
        p.Solid(Block(-7, -10, 14, 30, 4), Rgb(0xC89060), 3.5f, 2);
    }

    /// <summary>An envelope that slides in from the right. It has the same size as the rockets of the other feast.</summary>
    public static void Envelope(this Painter p, string paper, string icon, string words)
    {
        SKColor colour = paper == "red" ? Coral : FeastSigns.Papers[paper];
        using SKAutoCanvasRestore placed = p.At(0, 75);
        SKPath body = Block(18, -54, 434, 108, 12);
        p.Shadow(body, 8, 7, .42f);
        p.Solid(body, Rgb(0xFFF3D8), 5, 6);
        using (p.Inside(body))
        {
            for (int i = 0; i < 12; i++)
            {
                SKColor stripe = i % 2 == 0 ? colour : colour.Mix(SKColors.White, .75f);
                p.Fill(Shape($"M{20 + i * 40} -54 h26 l-10 13 h-26 Z"), stripe);
                p.Fill(Shape($"M{20 + i * 40} 41 h26 l-10 13 h-26 Z"), stripe);
            }
        }
        p.Solid(Circle(78, 0, 44), colour, 4.5f, 5);
        p.Icon(icon, 78, 0, 60);
        p.Text(words, 284, 0, new Lettering(43, Ink) { HanSize = 42, Round = true }, room: 280);
    }
}
