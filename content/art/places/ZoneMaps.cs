using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>
/// The map of a chapter: a route over seven or three islands, from the first zone to the boss. Each chapter has its own time of
/// day and its own plants, and every second map is mirrored.
/// </summary>
internal static class ZoneMaps
{
    /// <summary>The route, and the places of the islands. They are low enough to be visible on a low screen.</summary>
    private sealed record Chart(string Route, params (float X, float Y, float Width, float Haze)[] Berths);

    private static readonly Chart Seven = new(
        """
        M330 1526 C520 1620 700 1580 850 1436 C900 1300 760 1225 640 1121 C500 1065 330 1230 180 1172
        C90 1040 200 900 310 870 C460 830 640 895 800 831 C880 755 700 640 545 654
        """,
        (370, 1500, 380, 0), (850, 1410, 330, 0), (640, 1095, 320, 0), (180, 1150, 300, .1f), (310, 850, 260, .24f),
        (800, 815, 250, .28f), (545, 640, 230, .36f));

    private static readonly Chart Three = new(
        "M330 1516 C560 1620 860 1420 800 1140 C740 960 380 1020 370 790",
        (350, 1490, 400, 0), (790, 1120, 380, 0), (370, 765, 360, .08f));

    /// <param name="Islands">islands of the story; a chapter without them gets plants instead</param>
    private sealed record Look(SkyColours Sky, SkyColours Clouds, SKColor Air, Growth Plants, SKColor Grass, Land[]? Islands = null)
    {
        public Chart Chart => Islands?.Length == Three.Berths.Length ? Three : Seven;

        public Land Island(int number) =>
            Islands?[number] ?? Places.Islands.Of(PlantsOf(number, Plants), number % 3 == 2 ? Grass.Light(.2f) : Grass);
    }

    private static readonly SkyColours Dusk = SkyColours.Dusk, Night = SkyColours.Night;

    /// <summary>For each chapter: first the tutorial (0), last the events.</summary>
    private static readonly Look[] Looks =
    [
        new(SkyColours.Morning, SkyColours.Morning, Rgb(0xCFC4EE), Growth.Village, Rgb(0x8CC45E), StoryIslands.BorrowedLights),
        new(SkyColours.Chart, Dusk, Rgb(0xA88BC0), Growth.Village, Rgb(0x7DBB56), StoryIslands.BorrowedLights),
        new(SkyColours.Day, SkyColours.Day, Rgb(0xA8D4F0), Growth.Forest, Rgb(0x62B46A), StoryIslands.BeyondTheLastLamp),
        new(Night, Night, Rgb(0x5E68B8), Growth.Lake, Rgb(0x5FA89A), StoryIslands.WayHome),
        new(SkyColours.Sand, SkyColours.Sand, Rgb(0xD8BCAC), Growth.Ruin, Rgb(0xE8C872)),
        new(SkyColours.Ember, SkyColours.Ember, Rgb(0xA85460), Growth.Volcano, Rgb(0xC8744A)),
        new(SkyColours.Gloom, SkyColours.Gloom, Rgb(0x7A5CA8), Growth.Castle, Rgb(0x8A78B8)),
        new(Dusk, Dusk, Rgb(0xB884B0), Growth.Autumn, Rgb(0xD8A45A)),
    ];

    public static Place Make(float height, int chapter)
    {
        Look look = Looks[chapter % Looks.Length];
        bool mirrored = chapter % 2 == 0;
        Stop[] stops = [.. look.Chart.Berths.Select((at, i) =>
            new Stop(mirrored ? Layer.ScreenWidth - at.X : at.X, at.Y, at.Width, look.Island(i), at.Haze))];
        return new(height,
            new("sky", 0, 0, p =>
            {
                p.SkyGround(height, look.Sky, 12, Layer.Beyond);
                if (look.Sky.Stars > 0)
                {
                    p.Moon(880, 420, 62);
                }
            }, Stay: .8f),
            new("far-bank", 4, .2f, p => p.CloudBank(1020, 170, 2, look.Clouds, .4f, 1)),
            new("clouds", 8, .5f, p =>
            {
                p.Cloud(160, 1400, 620, 260, 4, look.Clouds, .22f);
                p.Cloud(960, 1220, 520, 250, 9, look.Clouds, .28f);
                p.Cloud(1580, 1320, 640, 280, 6, look.Clouds, .25f);
                p.Cloud(-480, 1300, 680, 300, 11, look.Clouds, .25f);
            }),
            // These are behind the islands, to keep the player's destinations visible.
            new("near-clouds", 12, 1.1f, p =>
            {
                p.Cloud(1000, 1030, 400, 130, 14, look.Clouds, .05f);
                p.Cloud(200, 1040, 420, 130, 17, look.Clouds, .1f);
                p.Cloud(1560, 1500, 560, 200, 15, look.Clouds, .05f);
                p.Cloud(-420, 1080, 480, 160, 18, look.Clouds, .08f);
                p.HangingLantern(470, 1280, 44);
                p.HangingLantern(985, 1090, 40, 8);
                p.Sparks(700, 1620, 50, Rgb(0xFFC46A), 3);
            }),
            new("islands", 0, 1, p =>
            {
                using SKPath route = mirrored ? Shape(look.Chart.Route).Mirrored(Layer.ScreenWidth / 2) : Shape(look.Chart.Route);
                p.Dots(route, 0, 1, Rgb(0xFFF0B8));
                // Draw from last to first, since near islands cover distant ones.
                foreach (Stop stop in stops.Reverse())
                {
                    p.Island(stop.X, stop.Y, stop.Width, stop.Land, stop.Haze, look.Air);
                }
            }))
        {
            Points = [.. stops.Select(stop => stop.Marker)],
        };
    }

    /// <summary>Every second island has the plants of the chapter; the last one has a castle or a ruin.</summary>
    private static Growth PlantsOf(int island, Growth own) => island switch
    {
        6 => own == Growth.Castle ? Growth.Ruin : Growth.Castle,
        1 => Growth.Forest,
        3 => own == Growth.Autumn ? Growth.Village : Growth.Autumn,
        5 => Growth.Lake,
        _ => own,
    };
}
