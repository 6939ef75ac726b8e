using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>An island on a map.</summary>
internal readonly record struct Stop(float X, float Y, float Width, Land Land, float Haze = 0)
{
    /// <summary>Markers are on the front edge, so that the houses stay visible.</summary>
    public SKPoint Marker => new(X, Y + Width * .145f);
}

/// <summary>The map of the world, drawn on paper.</summary>
internal static class WorldMap
{
    public static readonly Stop[] WorldStops =
    [
        new(540, 1130, 400, Islands.Of(Growth.Village, Rgb(0x8CBF5A))), new(230, 820, 330, Islands.Of(Growth.Forest, Rgb(0x5FAE6A))),
        new(840, 850, 330, Islands.Of(Growth.Lake, Rgb(0x6FB8B0))), new(250, 1480, 320, Islands.Of(Growth.Volcano, Rgb(0xD07A4A))),
        new(830, 1470, 320, Islands.Of(Growth.Ruin, Rgb(0xF2D27A))), new(540, 560, 340, Islands.Of(Growth.Castle, Rgb(0x9A82C8))),
    ];

    public static Place Make(float height) => new(height,
        Sheet("paper", p => ChartPaper(p, height)),
        Sheet("realms", p =>
        {
            foreach (var stop in WorldStops.Skip(1))
            {
                Dots(p, Shape($"""
                    M{WorldStops[0].X} {WorldStops[0].Y} Q{(stop.X + 540) / 2 + 60} {(stop.Y + WorldStops[0].Y) / 2}
                    {stop.X} {stop.Y}
                    """), 0, 1, Rgb(0xB5764A));
            }
            foreach (var stop in WorldStops.OrderBy(s => s.Y))
            {
                p.Island(stop.X, stop.Y, stop.Width, stop.Land, .12f, Rgb(0xF4DDB0));
            }
        }),
        new("clouds", 14, 1.2f, p =>
        {
            foreach (var (x, y) in new[] { (120, 640), (980, 700), (60, 1240), (1010, 1280), (1500, 900), (1900, 1400), (-420, 760), (-640, 1380) })
            {
                p.Cloud(x, y, 370, 126, x, SkyColours.Morning);
            }
        }, InFront: true))
    {
        Points = [.. WorldStops.Select(stop => stop.Marker)],
    };

    private static Layer Sheet(string name, Action<Painter> draw) => new(name, 0, 1, draw);

    public static void Dots(this Painter p, SKPath route, float from, float to, SKColor colour)
    {
        using var measure = new SKPathMeasure(route);
        using var part = new SKPathBuilder();
        measure.GetSegment(measure.Length * from, measure.Length * to, part, true);
        using var line = part.Detach();
        p.Dashes(line.Moved(0, 5), Rgb(0x4A2A48).Fade(.55f), 15, .5f, 30);
        p.Dashes(line, colour, 13, .5f, 30);
    }

    /// <summary>Old paper with a grid of fine lines, curls of wind and a compass rose.</summary>
    private static void ChartPaper(Painter p, float height)
    {
        const float left = -Layer.ScreenWidth, right = Layer.ScreenWidth * 2;
        float top = -Layer.Beyond, bottom = height + Layer.Beyond;
        p.Fill(Block(left, top, right - left, bottom - top),
            Gradient.Round(540, height / 2, height * .62f, Rgb(0xFFF4D8), Rgb(0xF6E0B4), Rgb(0xD9AE78)));
        var line = Rgb(0xC9995E).Fade(.35f);
        for (float x = left; x < right; x += 180)
        {
            p.Stroke($"M{x} {top} V{bottom}", line, 3);
        }
        for (int y = -180; y < bottom; y += 180)
        {
            p.Stroke($"M{left} {y} H{right}", line, 3);
        }
        foreach (var (x, y) in new[]
        {
            (150, 420), (860, 400), (90, 1060), (920, 1160), (500, 860), (1340, 700), (1620, 1240), (1500, 420), (-300, 560),
            (-560, 980), (-240, 1420),
        })
        {
            using (p.At(x, y, .85f))
            {
                p.Stroke("""
                    M-110 0 H30 C70 0 70 -50 34 -50 C8 -50 8 -20 30 -20 M-80 24 H70 C104 24 104 62 76 62
                    """, Rgb(0xC9995E).Fade(.6f), 7);
            }
        }
        Rose(p, 910, height - 470, .7f);
    }

    private static void Rose(Painter p, float x, float y, float size)
    {
        using var placed = p.At(x, y, size);
        p.Stroke(Circle(0, 0, 92), Rgb(0xB5764A), 6);
        p.Stroke(Circle(0, 0, 76), Rgb(0xB5764A).Fade(.6f), 3);
        p.Solid(Spark(0, 0, 84, .3f).Turned(45, 0, 0), Rgb(0xE0B070), 3, 2);
        p.Solid(Spark(0, 0, 124, .3f), Coral, 4);
        p.Solid(Circle(0, 0, 14), Gold, 4, 3);
    }
}
