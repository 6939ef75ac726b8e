using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>
/// What all battlefields share. The ground fills the lowest 640 units and is seen slightly from above, so that the two grids of
/// nine are always in the same place. A fight starts at the road, but the party may walk on and stop anywhere.
/// </summary>
internal static class BattleGround
{
    public const float GroundHeight = 640;
    public static readonly float[] Bays = [0, Layer.ScreenWidth, Layer.ScreenWidth * 2];

    /// <summary>The far edge of the land, for the width of one screen.</summary>
    private const string Edge = "c180 0 330 -32 540 -32 c210 0 360 32 540 32";

    public static readonly string FarEdge = $"M0 112 {Edge} {Edge} {Edge}";

    /// <summary>Fills the ground, and also the area below the screen.</summary>
    /// <param name="colours">from the far edge to the lower edge of the screen</param>
    public static void Ground(this Painter p, float top, float height, params SKColor[] colours) =>
        p.Fill(Block(-1, top, Layer.FullWidth + 2, height + Layer.Beyond - top), Gradient.Down(top, height, colours));

    /// <summary>The layer on which the party stands, with y 0 at the horizon.</summary>
    public static Layer Land(float horizon, Action<Painter> draw) => new("ground", 0, 1, p =>
    {
        using SKAutoCanvasRestore placed = p.At(0, horizon);
        draw(p);
    });

    /// <summary>Draws once for each screen's width, with y 0 at the horizon.</summary>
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
        var floor = Shape($"{FarEdge} V{GroundHeight + 40} H0 Z");
        p.Stroke(FarEdge, edge, 12);
        p.Fill(floor, Gradient.Down(70, GroundHeight, colours));
        using var inside = p.Inside(floor);
        // Repeat at both ends what reaches over them, or the ground would have a seam.
        foreach (float turn in new[] { -Layer.FullWidth, 0, Layer.FullWidth })
        {
            using SKAutoCanvasRestore placed = p.At(turn, 0);
            Patches(p, colours[0].Light(.5f).Fade(.32f), colours[^1].Fade(.45f));
        }
    }

    private static void Patches(Painter p, SKColor light, SKColor shade)
    {
        foreach (var (x, y, width) in new[]
        {
            (200, 250, 300), (880, 320, 300), (540, 560, 420), (1380, 220, 340), (1800, 420, 300), (2330, 300, 380), (2820, 540, 360),
        })
        {
            p.Blurred(Oval(x, y, width, 60), light, 34);
        }
        foreach (var (x, y) in new[] { (30, 480), (1060, 560), (1560, 380), (2180, 590), (2620, 410) })
        {
            p.Blurred(Oval(x, y, 190, 115), shade, 34);
        }
    }

    /// <summary>The road between the two parties, with stones that get larger as they get closer.</summary>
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

    /// <summary>Random places on the ground beside the road. The size grows from .6 in the distance to 1.5 in front.</summary>
    /// <param name="count">number per screen's width</param>
    public static IEnumerable<(float X, float Y, float Size)> Beside(int count, int seed)
    {
        foreach (var (i, left) in Bays.Index())
        {
            var dice = new Dice(seed + i);
            for (int n = 0; n < count; n++)
            {
                float x = left + dice.Between(0, Layer.ScreenWidth), y = dice.Between(112, GroundHeight);
                if (Math.Abs(x - 540) > 50 + y * .18f)
                {
                    yield return (x, y, .6f + y / 700);
                }
            }
        }
    }

    /// <summary>A line of hills with the same height at both ends, so that it can be repeated.</summary>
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
        using var inside = p.Inside(Block(0, y - height * 2, Layer.ScreenWidth, height * 2 + 220));
        p.Stroke(ridge, colour.Shade(.35f), 6);
        p.Fill(Shape(ridge + $" V{y + 220} H0 Z"), Gradient.Down(y - height, y + 60, colour.Light(.3f), colour));
    }
}
