using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

/// <summary>Flat signs around 0,0, about 72 wide. Pins, badges, tickets, states and cloth use them.</summary>
internal static class Emblems
{
    // elements
    public static SKPath Flame => Shape("""
        M2 -34 C6 -16 28 -6 26 14 C24 32 10 36 0 36 C-14 36 -26 28 -26 10 C-26 -2 -18 -8 -14 -18
        C-8 -14 -6 -10 -5 -4 C0 -12 4 -22 2 -34 Z
        """);
    public static SKPath Drop => Shape("""
        M0 -36 C8 -18 26 -4 26 14 C26 28 14 36 0 36 C-14 36 -26 28 -26 14 C-26 -4 -8 -18 0 -36 Z
        """);
    public static SKPath LeafShape => Shape("M28 -32 C34 4 18 30 -8 28 L-24 36 L-28 30 L-18 18 C-26 -12 -4 -34 28 -32 Z");
    public static SKPath Sun => Star(0, 0, 36, 8, .62f).Softened(3);
    public static SKPath Moon => Shape("""
        M8 -34 C-20 -34 -34 -14 -32 6 C-30 26 -10 38 10 34 C20 32 28 24 32 16 C18 20 4 14 0 0 C-4 -14 0 -26 8 -34 Z
        """);

    // fighting
    public static SKPath Sword => Shape("M-7 12 V-27 L0 -38 L7 -27 V12 Z")
        .Plus(Block(-18, 11, 36, 9, 4), Block(-4, 18, 8, 16, 2), Circle(0, 34, 6)).Turned(45, 0, 0);
    public static SKPath Shield => Shape("M0 -37 L30 -26 V0 C30 19 16 32 0 38 C-16 32 -30 19 -30 0 V-26 Z").Softened(4);
    public static SKPath Bow => Shape("M-8 -34 C30 -26 30 26 -8 34 Z").Drawn(6)
        .Plus(Shape("M-30 0 H30").Drawn(6), Shape("M38 0 L20 -12 V12 Z"), Shape("M-38 -9 H-26 L-20 0 L-26 9 H-38 L-32 0 Z"));
    public static SKPath Aim => Circle(0, 0, 30).Minus(Circle(0, 0, 20))
        .Plus(Block(-4, -38, 8, 22, 3), Block(-4, 16, 8, 22, 3), Block(-38, -4, 22, 8, 3), Block(16, -4, 22, 8, 3),
            Circle(0, 0, 6));
    public static SKPath Burst => Star(0, 0, 38, 9, .52f, -74).Softened(3);

    // health
    public static SKPath Heart => Shape("""
        M0 33 C-31 12 -40 -4 -36 -18 C-32 -36 -10 -39 0 -22 C10 -39 32 -36 36 -18 C40 -4 31 12 0 33 Z
        """);
    public static SKPath HollowHeart => Heart.Minus(Heart.Placed(0, 0, .62f));
    public static SKPath Cross => Block(-11, -34, 22, 68, 6).Plus(Block(-34, -11, 68, 22, 6));
    public static SKPath Sprout => LeafShape.Placed(14, -10, .6f)
        .Plus(LeafShape.Mirrored(0).Placed(-16, -2, .5f), Shape("M-2 34 C-2 18 -2 12 2 4").Drawn(8));

    // trouble
    public static SKPath Bolt => Shape("M8 -38 L-26 6 H-4 L-12 38 L26 -8 H4 Z").Softened(4);
    public static SKPath Boot => Shape("M-18 -34 H8 V0 C10 8 34 8 34 24 V32 H-20 C-24 10 -14 0 -18 -34 Z").Softened(4)
        .Minus(Block(-24, -22, 40, 5));
    public static SKPath Skull => Shape("M-30 -4 C-32 -44 32 -44 30 -4 C30 8 24 14 18 17 V32 H-18 V17 C-24 14 -30 8 -30 -4 Z")
        .Minus(Circle(-12, -4, 8.5f)).Minus(Circle(12, -4, 8.5f)).Minus(Block(-8, 20, 4, 14)).Minus(Block(4, 20, 4, 14));
    public static SKPath Spiral => Shape("""
        M2 2 C2 -6 14 -6 14 4 C14 16 -6 18 -12 8 C-20 -8 -4 -22 10 -20 C30 -16 34 8 22 22 C8 36 -20 34 -30 16
        """).Drawn(8);
    public static SKPath Sleep => Shape("M-30 -8 H0 L-28 30 H4 M10 -32 H30 L12 -8 H32").Drawn(9);
    public static SKPath TwoDrops => Drop.Placed(-12, 6, .78f).Plus(Drop.Placed(22, -16, .5f));
    public static SKPath Weight =>
        Shape("M-20 -12 H20 L33 32 H-33 Z").Softened(5).Plus(Circle(0, -22, 14)).Minus(Circle(0, -22, 6));
    public static SKPath Snowflake => Enumerable.Range(0, 6)
        .Select(i => Shape("M0 0 V-34 M-9 -31 L0 -21 L9 -31").Drawn(6.5f).Turned(i * 60, 0, 0))
        .Aggregate((sum, arm) => sum.Plus(arm));

    // ornaments
    public static SKPath FiveStar => Star(0, 3, 36).Softened(5);
    public static SKPath GuidingStar => Spark(0, 0, 38, .5f);
    public static SKPath Tick => Shape("M-24 2 L-6 22 L26 -22").Drawn(15);
    public static SKPath Anchor => Shape("M0 -20 V30 M-16 -10 H16 M-30 10 C-28 26 -14 33 0 33 C14 33 28 26 30 10").Drawn(9)
        .Plus(Circle(0, -27, 11), Shape("M-40 16 L-30 -2 L-18 14 Z"), Shape("M40 16 L30 -2 L18 14 Z"))
        .Minus(Circle(0, -27, 4.5f));
    public static SKPath PaperLantern => Shape("""
        M0 -24 C34 -24 37 -8 37 1 C37 12 32 26 0 26 C-32 26 -37 12 -37 1 C-37 -8 -34 -24 0 -24 Z
        """)
        .Minus(Shape("M-14 -26 C-22 -10 -22 12 -14 28 M14 -26 C22 -10 22 12 14 28").Drawn(4))
        .Plus(Block(-17, -36, 34, 9, 3), Block(-15, 29, 30, 8, 3));
    public static SKPath Hat => Shape("""
        M-36 22 C-34 14 -22 16 -18 10 L-8 -20 C-4 -34 12 -40 24 -30 C14 -28 11 -20 13 -14 L19 10 C24 16 34 14 36 22
        C36 34 -36 34 -36 22 Z
        """);
}
