namespace Lanterns.Content.Figures;

/// <summary>A stump that got up, with a new twig on its head.</summary>
public sealed class StumpGolem : Creature
{
    private const string Trunk =
        "-86,-236! -66,-252! -40,-236! -8,-258! 30,-238! 62,-254! 92,-230! 104,-140 96,-60 40,-40 -40,-40 -92,-62 -100,-150";

    private static readonly Tones Wood = "#C99B6E";
    private static readonly SKColor Hollow = SKColor.Parse("#3B2430"), Glow = SKColor.Parse("#CFF06A");
    private static readonly SKColor Pupil = SKColor.Parse("#E9FFA0");

    public StumpGolem(Ink ink) : base(ink, BodyPlan.TwoLegs, 120)
    {
        Add(Role.Leg, "far-leg", -40, -60, () => Ink.Band("-40,-60 -42,-26", Nature.Bark, 26, 27));
        Add(Role.Leg, "near-leg", 50, -60, () => Ink.Band("50,-60 48,-26", Nature.Bark, 26, 27));
        Add(Role.Arm, "near-arm", 92, -170, () => Ink.Band("86,-170 140,-120 134,-60", Nature.Bark.InShade(), 22, 25, 34));
        Add(Role.Body, Body, 0, -50, PaintTrunk);
        Add(Role.Loose, "twig", 54, -236, () =>
        {
            Ink.Band("52,-232 56,-256", Nature.Moss, 4);
            Ink.Leaf(54, -276, 26, 24);
            Ink.Leaf(78, -262, 22, 60);
        });
        Add(Role.Arm, "far-arm", -92, -172, () =>
        {
            Ink.Band("-86,-172 -138,-130 -142,-68", Nature.Bark, 23, 27, 38);
            Ink.Cord("-160,-44 -154,-62", 4, Nature.Bark.Deep);
            Ink.Cord("-142,-36 -138,-56", 4, Nature.Bark.Deep);
        });
        Add(Role.Fixed, "face", 0, 0, Eyes);
    }

    private void PaintTrunk()
    {
        Ink.Patterned(Trunk, Nature.Bark, () =>
        {
            foreach (float x in new[] { -70f, -30, 64, 84 })
            {
                Ink.At(x, 0, () => Ink.Crease("0,-216 8,-150 -4,-70", 5, Nature.Bark.Deep));
            }
        });
        Ink.Solid(Shape.Oval(2, -238, 84, 19), Wood);
        Ink.Stroke(Shape.Oval(2, -238, 56, 12), 3, Wood.Deep);
        Ink.Stroke(Shape.Oval(2, -238, 28, 6), 3, Wood.Deep);
        Ink.Solid(
            "-104,-196 -66,-214! -40,-196! -10,-210 20,-194! 60,-212 108,-196! 100,-168 70,-180! 40,-162 10,-176! " +
            "-30,-160 -64,-178! -96,-164",
            Nature.Moss);
    }

    private void Eyes()
    {
        foreach (float x in new[] { -47f, 27 })
        {
            Ink.Spot(x, -122, 28, 25, Hollow);
            Ink.Glow(x, -122, 29, Glow, .8f);
            Ink.Spot(x, -122, 11, 14, Pupil);
        }
        Ink.Cord("-30,-78 -8,-70 16,-80", 6, Hollow);
    }
}
