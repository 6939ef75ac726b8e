using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Lanterns;

/// <summary>The lanterns in which new characters arrive, and the pieces of the one that opens.</summary>
internal static class GreatLanterns
{
    private static readonly SKColor Paper = Rgb(0xF0764E);

    /// <summary>The colours of grades 1 to 5. Royal lanterns are violet, with a star.</summary>
    private static readonly SKColor[] Papers = [Rgb(0xC2AE94), Rgb(0x6FBF72), Rgb(0x5A9CE0), Paper, Rgb(0xF7BC3C)];

    /// <param name="grade">"3", or "5-royal"</param>
    public static void GreatLantern(this Painter p, string grade)
    {
        bool royal = grade.EndsWith("-royal");
        int number = grade[0] - '0';
        if (number > 3)
        {
            p.Fill(Circle(150, 150, 150), Gradient.Round(150, 150, 150, (0, Rgb(0xFFE29A).Fade(.8f)),
                (.6f, (royal ? Rgb(0xD08AFF) : Rgb(0xFFC860)).Fade(.5f)), (1, Rgb(0xFFC860).Fade(0))));
        }
        using SKAutoCanvasRestore placed = p.At(12, 12, 2.76f);
        Lantern.Draw(p, royal ? Rgb(0x9A6AD8) : Papers[number - 1], 2.6f);
        if (royal)
        {
            p.Solid(Emblems.FiveStar.Placed(50, 48, .46f), Gold, 2.2f, 2);
        }
    }

    /// <summary>A tab that hangs from a rail and shows what can be drawn there.</summary>
    public static void TabLantern(this Painter p, SKColor paper, SKPath emblem, SKColor sign)
    {
        p.Rod("M150 -10 V50", Gold, 6);
        using (p.At(0, 24, 3))
        {
            Lantern.Draw(p, paper, 2.6f);
        }
        p.Solid(emblem.Placed(150, 172, 1.5f), sign, 5, 4, line: paper.Shade(.85f));
    }

    /// <summary>The upper part of the opened lantern, with a torn edge.</summary>
    public static void LanternCap(this Painter p, float x, float y)
    {
        using SKAutoCanvasRestore placed = p.At(x, y);
        p.Rod("M0 -260 V-90", Gold, 7);
        p.Solid("""
            M-236 70 C-210 -40 -110 -70 0 -70 C110 -70 210 -40 236 70 C196 38 160 92 118 58 C76 30 44 92 0 60
            C-44 92 -76 30 -118 58 C-160 92 -196 38 -236 70 Z
            """, Paper, 6, 10);
        p.Solid(Block(-96, -100, 192, 44, 14), Gold, 5, 5);
        p.Solid(Circle(0, -112, 22), Gold, 5);
    }

    /// <summary>The lower part, in which the character stands.</summary>
    public static void LanternCup(this Painter p, float x, float y)
    {
        using SKAutoCanvasRestore placed = p.At(x, y);
        SKPath bowl = Shape("""
            M-262 -30 C-214 4 -180 -46 -130 -14 C-84 14 -50 -44 0 -12 C50 -44 84 14 130 -14 C180 -46 214 4 262 -30
            C240 100 120 140 0 140 C-120 140 -240 100 -262 -30 Z
            """);
        p.Solid(bowl, Paper, 6, 12);
        using (p.Inside(bowl))
        {
            p.Wash(new(-300, -60, 600, 130), Rgb(0xFFE79A).Fade(.85f), Rgb(0xFFE79A).Fade(0));
        }
        p.Solid(Block(-106, 122, 212, 42, 14), Gold, 5, 5);
    }

    /// <summary>The bamboo ribs between the two parts, full of light.</summary>
    public static void LanternRibs(this Painter p, float x, float y)
    {
        using SKAutoCanvasRestore placed = p.At(x, y);
        SKColor light = Rgb(0xFFE7A8);
        for (int i = -3; i <= 3; i++)
        {
            p.Stroke(Shape($"M{i * 40} -480 C{i * 150} -260 {i * 150} 220 {i * 50} 480"), Gradient.Down(-480, 480,
                (0, light.Fade(.95f)), (.5f, light.Fade(.14f)), (1, light.Fade(.95f))), 7);
        }
    }
}
