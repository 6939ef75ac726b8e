using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Lanterns;

/// <summary>The seal that keeps a lantern closed until it is touched.</summary>
internal static class Seals
{
    public const float Size = 320;
    private const float Middle = Size / 2;

    /// <summary>The line along which it breaks, from top to bottom.</summary>
    private const string Break = "L176 10 L150 74 L182 112 L138 160 L178 206 L144 250 L166 312";

    public static SKPath Whole => Block(0, 0, Size, Size);
    public static SKPath LeftHalf => Shape($"M-40 -40 L176 -40 {Break} V360 H-40 Z");
    public static SKPath RightHalf => Shape($"M360 -40 L176 -40 {Break} V360 H360 Z");

    public static void Seal(this Painter p, SKColor enamel, SKPath emblem, SKColor sign)
    {
        p.Shadow(Circle(Middle, Middle, 126), 12, 12, .45f);
        p.Solid(Circle(Middle, Middle, 126), Rgb(0xE0A040), 5, 6);
        for (int i = 0; i < 16; i++)
        {
            SKPoint stud = Around(Middle, Middle, 113, i * 22.5f);
            p.Fill(Circle(stud.X, stud.Y, 5), Rgb(0x8A5528));
            p.Fill(Circle(stud.X + .8f, stud.Y + 1.2f, 3.6f), Rgb(0xFFE9A8));
        }
        p.Fill(Circle(Middle, Middle, 100), Rgb(0x6A3C1E));
        p.Solid(Circle(Middle, Middle + 1, 96), enamel, 0, 8, .25f);
        p.Stroke(Circle(Middle, Middle, 82), sign.Fade(.55f), 3);
        for (int i = 0; i < 8; i++)
        {
            SKPoint star = Around(Middle, Middle, 82, i * 45 + 22.5f);
            p.Fill(Spark(star.X, star.Y, 9), sign.Fade(.9f));
        }
        p.Solid(emblem.Placed(Middle, Middle, 1.55f), sign, 5, 5);
    }

    /// <summary>Shown over the seal just before it breaks.</summary>
    public static void SealCrack(this Painter p)
    {
        SKPath crack = Shape("M174 34 L150 74 L182 112 L138 160 L178 206 L144 250 L160 288");
        p.Blurred(crack, Rgb(0xFFB040), 14, 26);
        foreach (var (line, width) in new[]
        {
            (crack, 13f), (Shape("M150 74 L96 60 L70 84 M182 112 L236 96 M138 160 L84 176 L62 150 M178 206 L240 226 L252 250"), 8),
        })
        {
            p.Stroke(line, Rgb(0xFFD878), width);
            p.Stroke(line, Rgb(0xFFFDF0), width * .45f);
        }
    }
}
