using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>Trees and small plants; they stand at x, y.</summary>
internal static class Plants
{
    private static readonly SKColor Trunk = Rgb(0x8A5A40);

    public static void Tree(this Painter p, float x, float y, float size, SKColor leaves)
    {
        using var placed = p.At(x, y, size);
        p.Solid("M-5 0 L-4 -34 H4 L6 0 Z", Trunk, 3, 2);
        p.Solid(Circle(-14, -44, 17).Plus(Circle(13, -46, 18), Circle(-2, -62, 19), Circle(0, -44, 18)), leaves, 3.2f, 5, .35f);
        p.Stroke("M-14 -58 q4 -6 10 -6 M6 -52 q5 -5 10 -3", leaves.Light(.5f).Fade(.8f), 3);
    }

    public static void Pine(this Painter p, float x, float y, float size, SKColor needles)
    {
        using var placed = p.At(x, y, size);
        p.Solid("M-4 0 V-14 H4 V0 Z", Trunk, 3, 1);
        var crown = Shape("M0 -84 L16 -56 H9 L22 -34 H13 L28 -10 H-28 L-13 -34 H-22 L-9 -56 H-16 Z");
        p.Solid(crown.Softened(5), needles, 3.2f, 5, .35f);
    }

    /// <summary>A tuft of grass, perhaps with a flower.</summary>
    public static void Grass(this Painter p, float x, float y, float size, SKColor blade, SKColor? flower = null)
    {
        using var placed = p.At(x, y, size);
        p.Stroke("M0 0 q2 -12 7 -15 M0 0 q-2 -10 -7 -12 M0 0 v-13", blade.Fade(.5f), 2.6f);
        if (flower is not { } petals)
        {
            return;
        }
        for (int i = 0; i < 5; i++)
        {
            var petal = Around(14, -6, 4.3f, i * 72);
            p.Fill(Circle(petal.X, petal.Y, 3.1f), petals);
        }
        p.Fill(Circle(14, -6, 2.6f), Gold);
    }

    public static void Rock(this Painter p, float x, float y, float size, SKColor stone, SKColor? moss = null)
    {
        using var placed = p.At(x, y, size);
        p.Solid(Shape("M-26 0 L-22 -34 L-4 -46 L20 -36 L28 0 Z").Softened(8), stone, 4);
        if (moss is { } green)
        {
            p.Stroke("M-18 -30 q8 -12 16 -12 q10 2 16 8", green, 7);
        }
    }

    /// <summary>A trunk that reaches beyond the top of the picture.</summary>
    public static void GreatTrunk(this Painter p, float x, float y, float width, float height, SKColor bark)
    {
        using var placed = p.At(x, y, width / 100);
        float top = -height * 100 / width;
        var trunk = Shape($"""
            M-92 6 C-60 -6 -50 -40 -46 -110 L-38 {top} H38 L44 -120 C48 -50 62 -8 96 6 C60 12 44 2 30 10 C10 4 -10 14 -28 4
            C-50 14 -70 6 -92 6 Z
            """);
        p.Solid(trunk, bark, 5, 10, .3f);
        using (p.Inside(trunk))
        {
            foreach (float line in new[] { -26f, -8, 14, 30 })
            {
                p.Stroke($"M{line * 1.3f} 0 C{line} -80 {line * .8f} -160 {line * .9f} {top}", bark.Shade(.55f).Fade(.5f), 5);
            }
        }
    }

    /// <summary>Leaves that hang down from the top, the darker ones behind.</summary>
    public static void Canopy(this Painter p, float top, float width, int seed, SKColor far, SKColor near)
    {
        var dice = new Dice(seed);
        foreach (var (y, leaves) in new[] { (70f, far), (20, near), (-70, near), (-160, near), (-250, near), (-340, near) })
        {
            for (float x = 0; x < width; x += 86)
            {
                p.Solid(Circle(x, top + y, dice.Between(60, 96)), leaves, 4, 8, .3f);
            }
        }
    }
}
