using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>
/// The skeleton of every battlefield: the ground fills the lowest 640 units and is seen a little from above, so that the
/// two grids of nine always lie alike. Each screen's width has its own road; a new section walks on to the next.
/// </summary>
internal static class BattleGround
{
    public const float GroundHeight = 640;
    public static readonly float[] Bays = [0, Layer.ScreenWidth];

    /// <summary>Draws with 0 at the horizon, once for each screen's width.</summary>
    public static void EachBay(this Painter p, float horizon, Action<int> draw)
    {
        for (int i = 0; i < Bays.Length; i++)
        {
            using (p.At(Bays[i], horizon))
            {
                draw(i);
            }
        }
    }

    /// <param name="colours">From the far edge to the near one.</param>
    public static void Floor(this Painter p, SKColor edge, params SKColor[] colours)
    {
        var floor = Shape($"M0 112 C130 78 320 86 540 80 C760 86 950 78 1080 112 V{GroundHeight + 40} H0 Z");
        p.Stroke("M0 112 C130 78 320 86 540 80 C760 86 950 78 1080 112", edge, 12);
        p.Fill(floor, Gradient.Down(70, GroundHeight, colours));
        using var inside = p.Inside(floor);
        // What reaches over one edge of a screen's width comes in at the other, or the ground would have a seam.
        foreach (float turn in new[] { -Layer.ScreenWidth, 0, Layer.ScreenWidth })
        {
            using SKAutoCanvasRestore placed = p.At(turn, 0);
            Patches(p, colours);
        }
    }

    private static void Patches(Painter p, SKColor[] colours)
    {
        var light = colours[0].Light(.5f).Fade(.32f);
        var shade = colours[^1].Fade(.45f);
        foreach (var (x, y, width) in new[] { (200, 250, 300), (880, 320, 300), (540, 560, 420) })
        {
            p.Blurred(Oval(x, y, width, 60), light, 34);
        }
        foreach (var (x, y) in new[] { (30, 480), (1060, 560) })
        {
            p.Blurred(Oval(x, y, 190, 115), shade, 34);
        }
    }

    /// <summary>The way between the two parties, with stones that grow as they come near.</summary>
    public static void Road(this Painter p, SKColor earth, SKColor stone, int seed = 4)
    {
        p.Blurred(Shape($"M512 76 C536 190 470 340 396 {GroundHeight + 40} H684 C610 340 560 190 560 76 Z"), earth.Fade(.75f), 5);
        var dice = new Dice(seed);
        for (int i = 0; i < 26; i++)
        {
            float near = dice.Next(), y = 100 + near * (GroundHeight - 100),
                x = 536 + dice.Between(-.8f, .8f) * (24 + near * 120);
            p.Fill(Oval(x, y, 9 + near * 15, 4 + near * 6), stone.Shade(.3f).Fade(.55f));
            p.Fill(Oval(x - 1, y - 2, 8 + near * 13, 3 + near * 5), stone.Fade(.8f));
        }
    }

    /// <summary>Places on the ground beside the road; size grows from .6 far to 1.5 near.</summary>
    public static IEnumerable<(float X, float Y, float Size)> Beside(int count, int seed)
    {
        var dice = new Dice(seed);
        for (int i = 0; i < count; i++)
        {
            float x = dice.Between(0, Layer.ScreenWidth), y = dice.Between(112, GroundHeight);
            if (Math.Abs(x - 540) > 50 + y * .18f)
            {
                yield return (x, y, .6f + y / 700);
            }
        }
    }

    /// <summary>A line of hills whose ends meet: the same height left and right.</summary>
    public static void Hills(this Painter p, float y, float height, SKColor colour, int seed)
    {
        var dice = new Dice(seed);
        const float step = Layer.ScreenWidth / 4;
        float before = y - height / 2;
        string ridge = $"M0 {before}";
        for (int i = 1; i <= 4; i++)
        {
            float middle = (i - .5f) * step, peak = y - height * (i < 4 ? dice.Next() : .5f);
            ridge += $" C{middle} {before} {middle} {peak} {i * step} {peak}";
            before = peak;
        }
        p.Stroke(ridge, colour.Shade(.35f), 6);
        p.Fill(Shape(ridge + $" V{y + 220} H0 Z"), Gradient.Down(y - height, y + 60, colour.Light(.3f), colour));
    }
}
