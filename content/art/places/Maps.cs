using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>An island that the player can go to.</summary>
internal readonly record struct Stop(float X, float Y, float Width, Growth Growth, SKColor Grass, float Haze = 0)
{
    /// <summary>Markers stand on the front edge, so that the houses stay in sight.</summary>
    public SKPoint Marker => new(X, Y + Width * .145f);
}

/// <summary>Maps to travel by: one of a zone, seen from the ship, and one of the world, drawn on paper.</summary>
internal static class Maps
{
    private static readonly SKColor Air = Rgb(0xA88BC0);

    /// <summary>From the first stage to the boss; they are drawn from the last to the first.</summary>
    public static readonly Stop[] ZoneStops =
    [
        new(370, 1180, 380, Growth.Village, Rgb(0x7DBB56)), new(850, 1090, 330, Growth.Forest, Rgb(0x6DB060)),
        new(640, 800, 320, Growth.Village, Rgb(0x8CBF5A)), new(180, 850, 300, Growth.Autumn, Rgb(0xD8A45A), .1f),
        new(330, 580, 250, Growth.Lake, Rgb(0x7FB08A), .26f), new(770, 520, 250, Growth.Castle, Rgb(0x8A78B8), .38f),
    ];

    private const string ZoneRoute = """
        M330 1206 C520 1300 700 1260 850 1116 C900 980 760 930 640 826 C500 770 330 930 180 872 C90 740 200 640 330 600
        C480 560 640 600 770 536
        """;

    /// <summary>How much of the route is open: the rest is pale.</summary>
    private const float Travelled = .49f;

    public static readonly Stop[] WorldStops =
    [
        new(540, 1130, 400, Growth.Village, Rgb(0x8CBF5A)), new(230, 820, 330, Growth.Forest, Rgb(0x5FAE6A)),
        new(840, 850, 330, Growth.Lake, Rgb(0x6FB8B0)), new(250, 1480, 320, Growth.Volcano, Rgb(0xD07A4A)),
        new(830, 1470, 320, Growth.Ruin, Rgb(0xF2D27A)), new(540, 560, 340, Growth.Castle, Rgb(0x9A82C8)),
    ];

    public static Place Zone(float height) => new(height,
        new("sky", 0, 0, p =>
        {
            p.SkyGround(height, SkyColours.Chart, 12);
            p.Moon(880, 380, 62);
        }),
        new("far-bank", 4, .2f, p => p.CloudBank(700, 170, 2, SkyColours.Dusk, .4f, 1)),
        new("clouds", 8, .5f, p =>
        {
            p.Cloud(160, 1080, 620, 260, 4, SkyColours.Dusk, .22f);
            p.Cloud(960, 900, 520, 250, 9, SkyColours.Dusk, .28f);
            p.Cloud(1580, 1000, 640, 280, 6, SkyColours.Dusk, .25f);
        }),
        new("islands", 0, 1, p =>
        {
            using var route = Shape(ZoneRoute);
            Dots(p, route, 0, Travelled - .005f, Rgb(0xFFF0B8));
            Dots(p, route, Travelled + .01f, 1, Rgb(0xC9BFE0).Fade(.8f));
            foreach (var stop in ZoneStops.Reverse())
            {
                p.Island(stop.X, stop.Y, stop.Width, stop.Growth, stop.Haze, Air, stop.Grass);
            }
        }),
        new("near-clouds", 12, 1.1f, p =>
        {
            p.Cloud(860, 680, 560, 190, 14, SkyColours.Dusk, .05f);
            p.Cloud(200, 720, 420, 130, 17, SkyColours.Dusk, .1f);
            p.Cloud(1560, 1180, 560, 200, 15, SkyColours.Dusk, .05f);
            p.HangingLantern(470, 960, 44);
            p.HangingLantern(985, 770, 40, 8);
            p.Sparks(480, 1300, 50, Rgb(0xFFC46A), 3);
        }),
        new("near-bank", 20, 1.3f, p => p.CloudBank(height - 470, 200, 5, SkyColours.Dusk), InFront: true));

    public static Place World(float height) => new(height,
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
                p.Island(stop.X, stop.Y, stop.Width, stop.Growth, .12f, Rgb(0xF4DDB0), stop.Grass);
            }
        }),
        new("clouds", 14, 1.2f, p =>
        {
            foreach (var (x, y) in new[] { (120, 640), (980, 700), (60, 1240), (1010, 1280), (1500, 900), (1900, 1400) })
            {
                p.Cloud(x, y, 370, 126, x, SkyColours.Morning);
            }
        }, InFront: true));

    private static Layer Sheet(string name, Action<Painter> draw) => new(name, 0, 1, draw, Still: true);

    private static void Dots(Painter p, SKPath route, float from, float to, SKColor colour)
    {
        using var measure = new SKPathMeasure(route);
        using var part = new SKPathBuilder();
        measure.GetSegment(measure.Length * from, measure.Length * to, part, true);
        using var line = part.Detach();
        p.Dashes(line.Moved(0, 5), Rgb(0x4A2A48).Fade(.55f), 15, .5f, 30);
        p.Dashes(line, colour, 13, .5f, 30);
    }

    /// <summary>Old paper: a grid of fine lines, curls of wind, and the rose.</summary>
    private static void ChartPaper(Painter p, float height)
    {
        p.Fill(Block(0, 0, 1080, height),
            Gradient.Round(540, height / 2, height * .62f, Rgb(0xFFF4D8), Rgb(0xF6E0B4), Rgb(0xD9AE78)));
        var line = Rgb(0xC9995E).Fade(.35f);
        for (int i = 1; i < 6; i++)
        {
            p.Stroke($"M{i * 180} 0 V{height}", line, 3);
        }
        for (int i = 1; i * 180 < height; i++)
        {
            p.Stroke($"M0 {i * 180} H1080", line, 3);
        }
        foreach (var (x, y) in new[] { (150, 420), (860, 400), (90, 1060), (920, 1160), (500, 860) })
        {
            using (p.At(x, y, .85f))
            {
                p.Stroke("""
                    M-110 0 H30 C70 0 70 -50 34 -50 C8 -50 8 -20 30 -20 M-80 24 H70 C104 24 104 62 76 62
                    """, Rgb(0xC9995E).Fade(.6f), 7);
            }
        }
        Rose(p, 540, height - 200, 1);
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
