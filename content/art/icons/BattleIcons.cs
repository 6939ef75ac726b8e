using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

/// <summary>Short signs over fighters and on quests.</summary>
internal static class BattleIcons
{
    private static readonly SKColor Better = Rgb(0x7FD04A);
    private static readonly SKColor Worse = Rgb(0xE8594A);

    public static readonly IconSet Set = new("battle", "Battle",
        new("fallen", p => Disc(p, Rgb(0x6A3A58), Emblems.Skull)),
        new("knocked-down", p => Disc(p, Rgb(0x4A5C9C), Emblems.Spiral), "knocked down"),
        new("stronger", p => Arrow(p, Better, 0)), new("weaker", p => Arrow(p, Worse, 180)),
        new("attack-rises", p => Rising(p, Emblems.Sword, Coral), "attack rises"),
        new("defence-rises", p => Rising(p, Emblems.Shield, Sea), "defence rises"),
        new("healing-rises", p => Rising(p, Emblems.Cross, Leaf), "healing rises"),
        new("raid", p => Flaming(p, Emblems.Skull)), new("skull", p => Plain(p, Emblems.Skull, Rgb(0xF4E6E0))),
        new("comet", Comet), new("unlocked", Unlocked),
        new("spot-harm", p => Spot(p, Worse), "harmed place"), new("spot-help", p => Spot(p, Sea), "helped place"),
        new("gem-empty", p => Gem(p, Rgb(0x8A7C9A))), new("gem", p => Gem(p, Rgb(0x58C8F0))),
        new("gem-full", p => Gem(p, Gold)));

    private static void Disc(Painter p, SKColor colour, SKPath sign)
    {
        p.Solid(Circle(50, 50, 42), colour, relief: 6);
        p.Stroke(Circle(50, 50, 36), Cream.Fade(.6f), 3);
        p.Fill(sign.Placed(50, 50, .7f), Cream);
    }

    private static void Arrow(Painter p, SKColor colour, float turn) =>
        p.Solid(Shape("M50 6 L90 48 H68 V92 H32 V48 H10 Z").Softened(7).Turned(turn), colour, relief: 5);

    private static void Rising(Painter p, SKPath sign, SKColor colour)
    {
        p.Solid(sign.Placed(40, 54, 1), colour, relief: 4);
        p.Solid(Shape("M76 8 L96 32 H85 V56 H67 V32 H56 Z").Softened(3), Better, 4, 3);
    }

    /// <summary>Energy to fight a raid boss.</summary>
    private static void Flaming(Painter p, SKPath sign)
    {
        p.Solid(Emblems.Flame.Placed(50, 49, 1.22f), Rgb(0xF0703C), relief: 5);
        p.Solid(sign.Placed(50, 60, .56f), Cream, 3, 0, line: Rgb(0x8A2F2A));
    }

    private static void Plain(Painter p, SKPath sign, SKColor colour) => p.Solid(sign.Placed(50, 50, 1.18f), colour, relief: 4);

    /// <summary>A quest from beyond the sky.</summary>
    private static void Comet(Painter p)
    {
        p.Solid(Shape("M8 8 C40 14 64 28 78 52 L52 78 C28 64 14 40 8 8 Z").Softened(4), Rgb(0x7AB8F0), relief: 4);
        p.Solid(Emblems.GuidingStar.Placed(66, 66, .82f), Gold, relief: 4);
    }

    private static void Unlocked(Painter p)
    {
        p.Rod("M30 48 V30 Q30 10 50 10 Q68 10 70 24", Steel, 11, 4.5f);
        p.Solid(Block(16, 42, 68, 50, 12), Rgb(0xC9B59A), relief: 5);
        p.Fill(Circle(50, 62, 7.5f).Plus(Shape("M46.5 64 H53.5 L56 79 H44 Z")), Timber.Line());
    }

    private static void Spot(Painter p, SKColor colour)
    {
        p.Solid(Block(8, 8, 84, 84, 18), colour, relief: 6);
        p.Stroke(Block(20, 20, 60, 60, 10), Cream.Fade(.5f), 4);
    }

    private static void Gem(Painter p, SKColor colour)
    {
        p.Solid(Shape("M50 6 L90 50 L50 94 L10 50 Z").Softened(7), colour, relief: 7);
        p.Fill(Spark(38, 36, 10), SKColors.White.Fade(.8f));
    }
}
