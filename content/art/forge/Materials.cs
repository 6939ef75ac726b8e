using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Forge;

/// <summary>
/// The materials for the furnace: broken things that remember the weapons they once were. Also those that improve weapons.
/// </summary>
internal static class Materials
{
    public static readonly (int Number, Action<Painter> Draw)[] All =
    [
        (1201, Wick), (1202, Teacup), (1203, TornKite), (1204, Rib), (1205, InkCake), (1206, MoonCake), (1207, Watch), (1208, BellShard),
        (1209, Breeze), (1210, Scale), (1211, CometTail), (1212, FallenStar), (1301, Whetstone), (1302, LampOil), (1303, StarPolish),
    ];

    private static void Wick(Painter p)
    {
        foreach ((int y, int wide) in new[] { (76, 34), (64, 29), (53, 22) })
        {
            p.Solid(Oval(46, y, wide, 12), Rgb(0xF3E0BC), 4.5f, 4);
        }
        p.Stroke("M22 74 q24 14 48 0 M26 62 q20 11 40 0", Rgb(0xC9A06E), 3.5f);
        p.Rod("M46 48 C44 30 66 36 70 22", Rgb(0xF3E0BC), 7, 4);
        p.Glow(72, 18, 26, Rgb(0xFFB04A), 1);
        p.Solid(Circle(72, 18, 7), Rgb(0xF2663A), 3.5f, 2);
    }

    private static void Teacup(Painter p)
    {
        p.Rod(Oval(80, 52, 12, 14), Cream, 7, 4);
        p.Solid(Shape("M12 32 H34 L40 42 L48 30 L56 36 L60 32 H82 C82 66 68 80 47 80 C26 80 12 66 12 32 Z").Softened(2), Rgb(0xFFFAEE), 4.5f, 5);
        p.Stroke("M17 52 q8 -8 15 0 t15 0 t15 0 t14 0", Sea, 5);
        p.Stroke("M40 42 l-4 10 l6 8", Rgb(0x9A7A78), 3);
        p.Solid(Oval(47, 86, 30, 6), Rgb(0xF2E4CC), 4, 2);
        p.Solid("M84 84 l12 -6 l-2 12 Z", Rgb(0xFFFAEE), 3.5f, 1);
    }

    private static void TornKite(Painter p)
    {
        p.Rod("M44 84 c14 14 26 -8 40 6", Coral, 4, 2.5f);
        SKPath kite = Shape("M52 6 L88 40 L68 52 L72 60 L58 62 L46 90 L14 42 Z").Softened(2);
        p.Solid(kite, Coral, 4.5f, 0);
        using (p.Inside(kite))
        {
            p.Fill("M52 6 L90 42 L50 44 Z M14 42 L50 44 L46 92 Z", Rgb(0xFFE7A8));
        }
        p.Rod("M52 12 L46 84 M20 42 L82 42", Timber, 3.5f, 2.25f);
    }

    private static void Rib(Painter p)
    {
        p.Solid("M14 58 C30 18 66 8 88 16 C76 26 70 40 74 54 C62 48 50 52 44 66 C36 56 24 54 14 58 Z", Violet, 4.5f, 5);
        p.Stroke("M88 16 C66 26 52 44 44 64", Violet.Shade(.7f).Fade(.7f), 3);
        p.Rod("M88 16 C58 30 40 58 42 76 C42 92 24 92 24 80", Timber, 7, 4);
        p.Solid(Circle(88, 16, 6), Gold, 3.5f, 2);
    }

    private static void InkCake(Painter p)
    {
        using SKAutoCanvasRestore turned = p.At(50, 50, 1, 18);
        p.Solid(Block(-24, -40, 48, 80, 8), Rgb(0x4A4478), 5, 6);
        p.Stroke(Block(-15, -31, 30, 62, 5), Gold, 3.5f);
        p.Fill(Emblems.Moon.Placed(1, -12, .32f), Gold);
        p.Stroke("M-7 12 H7 M-7 20 H4", Gold, 3.5f);
        p.Solid(Emblems.Drop.Placed(34, 30, .3f), Rgb(0x4A4478), 4, 1);
    }

    private static void MoonCake(Painter p)
    {
        p.Solid(Circle(50, 54, 36), Rgb(0xE0A05A), 5, 6);
        SKPath scallops = Enumerable.Range(0, 10).Select(i => Around(50, 50, 28, i * 36)).Aggregate(Circle(50, 50, 27), (all, at) => all.Plus(Circle(at.X, at.Y, 9)));
        p.Solid(scallops, Rgb(0xF3BE74), 4, 4);
        foreach (int side in new[] { -1, 1 })
        {
            p.Solid(Oval(50 + side * 8, 34, 5, 11), Rgb(0xFFF3D6), 3, 1);
        }
        p.Solid(Oval(50, 53, 17, 14), Rgb(0xFFF3D6), 3, 2);
        p.Stroke("M43 51 v2 M57 51 v2 M47 58 q3 3 6 0", Rgb(0x7A4A38), 3.5f);
    }

    private static void Watch(Painter p)
    {
        p.Stroke("M50 12 C34 -2 16 16 8 30", Gold.Line(), 10);
        p.Dashes(Shape("M50 12 C34 -2 16 16 8 30"), Gold, 5, 5, 7);
        p.Solid(Block(43, 8, 14, 14, 4), Gold, 4, 2);
        p.Solid(Circle(50, 56, 36), Gold, 5, 5);
        p.Solid(Circle(50, 56, 26), Rgb(0xFFFAEE), 3.5f, 3);
        p.Stroke("M50 56 V40 M50 56 L60 62", Rgb(0x5E3F58), 5);
        p.Stroke("M68 38 L58 48 L66 54 L56 74", Rgb(0x8FA8C8), 3);
    }

    private static void BellShard(Painter p)
    {
        SKPath bell = Shape("M50 10 C74 12 76 36 80 62 L92 78 L70 80 L62 68 L54 82 L40 72 L34 82 H8 L20 62 C24 36 26 12 50 10 Z").Softened(2);
        p.Solid(bell, Rgb(0xD8A05A), 5, 6);
        p.Stroke("M24 60 Q50 70 78 60", Rgb(0x9A5F3A), 4);
        p.Stroke("M56 14 L50 30 L60 42 L52 56", Rgb(0x8A4F38), 3.5f);
        p.Solid(Circle(50, 8, 7), Gold, 4, 2);
        p.Solid(Circle(84, 90, 6), Copper, 3.5f, 2);
    }

    private static void Breeze(Painter p)
    {
        SKPath jar = Shape("M30 24 H70 V32 C86 38 88 50 88 62 V80 C88 90 82 94 74 94 H26 C18 94 12 90 12 80 V62 C12 50 14 38 30 32 Z");
        p.Solid(jar, Rgb(0xBFEAF2), 5, 5);
        p.Stroke("M24 62 C40 50 60 52 66 62 C70 72 54 76 52 66 M30 78 C46 70 62 88 76 76 M58 46 C68 40 78 48 72 54", Rgb(0x2F8FA0), 5.5f);
        p.Stroke("M22 56 C22 46 28 42 34 40", SKColors.White, 5);
        p.Solid(Block(26, 8, 48, 18, 6), Timber, 4.5f, 3);
    }

    private static void Scale(Painter p)
    {
        SKPath scale = Shape("M50 8 C74 16 90 36 86 58 C82 80 66 92 50 94 C34 92 18 80 14 58 C10 36 26 16 50 8 Z");
        p.Solid(scale, Rgb(0x7FB6F0), 5, 7);
        using (p.Inside(scale))
        {
            p.Stroke(Circle(50, 8, 34), Rgb(0xE6F4FF).Fade(.9f), 5);
            p.Stroke(Circle(50, 8, 54), Rgb(0xE6F4FF).Fade(.7f), 5);
            p.Stroke(Circle(50, 8, 73), Rgb(0xE9C8FF).Fade(.8f), 5);
        }
        p.Fill(Spark(70, 34, 11), SKColors.White);
    }

    private static void CometTail(Painter p)
    {
        p.Glow(70, 30, 44, Rgb(0xB48CF0), .9f);
        p.Solid("M60 14 C38 22 14 50 4 92 C18 78 24 78 24 90 C34 72 42 72 42 84 C54 64 74 58 86 40 Z", Rgb(0x8F63CC), 5, 5);
        p.Fill("M64 24 C44 36 26 54 16 76 C32 60 52 52 74 42 Z", Rgb(0xF0B8F0));
        p.Solid(Star(70, 30, 25).Softened(4), Rgb(0xFFE9A0), 5, 4);
    }

    private static void FallenStar(Painter p)
    {
        p.Glow(50, 44, 50, Rgb(0xFFD86A), 1);
        p.Solid(Star(50, 46, 40, turn: -80).Softened(7), Rgb(0xFFCB4A), 5, 7);
        p.Stroke("M39 42 v5 M59 44 v5 M45 56 q5 4 9 1", Rgb(0x7A4420), 5);
        p.Solid(Block(58, 18, 27, 12, 6).Turned(28, 70, 24), Rgb(0xFFE9D0), 3.5f, 1);
        p.Fill(Circle(66, 22, 1.6f).Plus(Circle(72, 25, 1.6f)), Rgb(0xC98A6A));
    }

    private static void Whetstone(Painter p)
    {
        p.Solid(Shape("M6 62 L30 42 H94 L72 64 Z"), Rgb(0xB9C2DC), 5, 2);
        p.Solid(Shape("M6 62 H72 V82 H6 Z"), Rgb(0x8A94BC), 5, 4);
        p.Solid(Shape("M72 62 L94 42 V60 L72 82 Z"), Rgb(0x6E78A4), 5, 2);
        p.Stroke("M26 54 L66 50", SKColors.White.Fade(.9f), 4);
        p.Fill(Spark(66, 26, 15), Gold);
        p.Fill(Spark(46, 18, 8), Gold);
    }

    private static void LampOil(Painter p)
    {
        p.Rod("M72 44 C96 40 96 76 74 74", Gold, 7);
        p.Solid("M40 36 L6 22 L12 42 L32 58 Z", Gold, 4.5f, 3);
        p.Solid("M32 34 H70 L80 90 H22 Z", Rgb(0xE8A040), 5, 6);
        p.Solid(Block(38, 18, 26, 17, 5), Gold, 4.5f, 3);
        p.Solid(Circle(51, 14, 6), Coral, 3.5f, 2);
        p.Solid(Emblems.Drop.Placed(51, 64, .42f), Rgb(0xFFE9A0), 3.5f, 2);
    }

    private static void StarPolish(Painter p)
    {
        p.Glow(50, 50, 48, Rgb(0xB48CF0), .7f);
        p.Solid(Oval(50, 72, 40, 20), Rgb(0x5A4AA0), 5, 4);
        p.Solid(Oval(50, 60, 40, 18), Rgb(0x7A68CC), 5, 3);
        p.Solid(Oval(50, 58, 30, 12), Rgb(0xF6E6FF), 3.5f, 2);
        p.Solid(Star(50, 42, 22).Softened(3), Gold, 4.5f, 4);
        p.Fill(Spark(80, 26, 10).Plus(Spark(20, 34, 7)), SKColors.White);
    }
}
