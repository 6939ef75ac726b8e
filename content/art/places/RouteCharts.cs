using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>The pictures below the tiles of a route: a scene, and lines through its places.</summary>
internal static class RouteCharts
{
    private const float Size = 800;

    /// <summary>For three, four and five places per side, delivered by the event server.</summary>
    public static IEnumerable<FlatPicture> All =>
    [
        Make(3, 240, SkyColours.Morning, p =>
        {
            p.Island(380, 470, 520, Growth.Village, 0, null, Rgb(0x8CC45E));
            p.Ship(600, 200, 280, -6);
        }),
        Make(4, 190, SkyColours.Dusk, p =>
        {
            p.Island(250, 560, 420, Growth.Castle, 0, null, Rgb(0x8CBF5A));
            p.Ship(500, 260, 460, -5);
            for (int i = 0; i < 9; i++)
            {
                p.HangingLantern(70 + i * 173 % 680, 90 + i * 227 % 560, 44 + i * 19 % 40, i * 7 % 13 - 6, i % 2 == 0 ? null : Rgb(0xF2B24A));
            }
        }),
        Make(5, 155, SkyColours.Night, p =>
        {
            p.Moon(590, 190, 96);
            p.Island(390, 500, 600, Growth.Lake, 0, null, Rgb(0x5FA89A));
            p.Ship(190, 200, 260, 4);
        }),
    ];

    /// <param name="side">places per side</param>
    /// <param name="step">distance between the middles of two places</param>
    private static FlatPicture Make(int side, float step, SkyColours sky, Action<Painter> scene) => new($"route-{side}", Size, Size, p =>
    {
        using (p.At(0, 0, Size / Layer.ScreenWidth))
        {
            p.SkyGround(Layer.ScreenWidth, sky, side);
        }
        p.Cloud(120, 760, 560, 230, 4, sky, .1f);
        p.Cloud(690, 800, 520, 260, 7, sky, .05f);
        scene(p);
        p.Cloud(400, 860, 700, 160, 3, sky);
        p.Fill(Block(0, 0, Size, Size), Rgb(0x2A2458).Fade(.16f));
        foreach (string way in Ways(side, step))
        {
            p.Stroke(way, Rgb(0x5A2E20).Fade(.4f), 9);
            p.Dashes(Shape(way), Rgb(0xFFF0B8), 7, 2, 17);
        }
    }, 1.5f);

    /// <summary>Every row, every column and both diagonals.</summary>
    private static IEnumerable<string> Ways(int side, float step)
    {
        float first = (Size - step * (side - 1)) / 2, last = Size - first;
        for (int i = 0; i < side; i++)
        {
            float at = first + i * step;
            yield return $"M{first} {at} H{last}";
            yield return $"M{at} {first} V{last}";
        }
        yield return $"M{first} {first} L{last} {last}";
        yield return $"M{last} {first} L{first} {last}";
    }
}
