using Lanterns.Content.Kit;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Lanterns;

/// <summary>Some characters in front of a sky, with a title below. The game adds a frame.</summary>
internal static class CrewBanners
{
    public const float Width = 984, Height = 900;

    /// <summary>The places of the characters, from back to front: the middle of the picture, and its height.</summary>
    private static readonly (float X, float Y, float Size)[] Three = [(200, 512, 840), (788, 506, 840), (492, 510, 1044)];
    private static readonly (float X, float Y, float Size)[] Five =
        [(196, 540, 737), (784, 540, 737), (322, 690, 420), (672, 696, 420), (492, 520, 880)];

    /// <param name="place">"festival", "night" or "street"</param>
    /// <param name="crew">pictures of three or five characters, the most important one last</param>
    public static void CrewBanner(this Painter p, string place, SKImage[] crew, string title, string line)
    {
        using (p.At(-48, -480))
        {
            Place sky = place switch
            {
                "festival" => OpenSkies.Festival(PlaceRecipe.ScreenHeight),
                "street" => StoryPlaces.Street(PlaceRecipe.ScreenHeight),
                _ => OpenSkies.Quiet(PlaceRecipe.ScreenHeight),
            };
            sky.Draw(p);
        }
        p.Rays(Width / 2, 430, 760, 26, Rgb(0xFFE9A8), .4f);
        p.Glow(Width / 2, 430, 560, Rgb(0xFFD98A), .5f);
        foreach (var (picture, (x, y, size)) in crew.Zip(crew.Length > 3 ? Five : Three))
        {
            using (picture)
            using (p.At(x, y, size / picture.Height))
            {
                p.Canvas.DrawImage(picture, -picture.Width / 2f, -picture.Height / 2f, new SKSamplingOptions(SKCubicResampler.Mitchell));
            }
        }
        p.Fill(Block(0, 560, Width, 340), Gradient.Down(560, 860, Palette.DeepNight.Fade(0), Palette.DeepNight.Fade(.72f), Palette.DeepNight.Fade(.92f)));
        var name = new Lettering(66, Rgb(0xFFF4D0)) { Serif = true, HanSize = 84 };
        p.Text(title, Width / 2, 760, name.Outlined(Rgb(0x2A1B50), 7, 4), room: Width - 80);
        p.Text(line, Width / 2, 826, Letters.OnSky with { Size = 34, HanSize = 34 }, room: Width - 100);
    }
}
