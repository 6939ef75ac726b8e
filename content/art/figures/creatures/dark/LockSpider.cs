namespace Lanterns.Content.Figures;

/// <summary>A padlock on eight legs. It has swallowed its key.</summary>
public sealed class LockSpider : Creature
{
    private static readonly Tones Brass = "#C9A34A", Iron = "#5F6488", Leg = "#4A3F6B", Iris = "#D8528C";
    private static readonly SKColor Hole = SKColor.Parse("#241A3C"), Glow = SKColor.Parse("#E7A8F0");

    public LockSpider(Ink ink) : base(ink, BodyPlan.Shell, 120)
    {
        for (int i = 0; i < 4; i++)
        {
            float reach = i;
            Add(Role.Leg, $"far-leg-{i + 1}", -56, -90, () => Ink.At(0, 0, 0, -1, 1, () => PaintLeg(reach)));
            Add(Role.Leg, $"near-leg-{i + 1}", 56, -90, () => PaintLeg(reach));
        }
        Add(Role.Loose, "shackle", 0, -170, () =>
        {
            Ink.Band("-42,-160 -44,-220 0,-256 44,-220 42,-160", Iron, 12);
            Ink.Crease("-40,-200 -26,-232 0,-244", 5, SKColors.White.Fade(.7f));
        });
        Add(Role.Body, Body, 0, -60, () =>
        {
            Ink.Patterned("-72,-178! 72,-178! 84,-150 82,-76 54,-44 0,-36 -54,-44 -82,-76 -84,-150", Brass, () =>
            {
                Ink.Cord("-84,-162 84,-162", 5, Brass.Deep);
                foreach (Knot rivet in Knot.Parse("-62,-148 62,-148 -54,-62 54,-62"))
                {
                    Ink.Spot(rivet.At.X, rivet.At.Y, 5, 5, Brass.Line);
                }
            });
            Ink.Glow(0, -70, 34, Glow, .8f);
            Ink.Flat(Shape.Oval(0, -78, 12, 12).And(Shape.Closed("-6,-76! 6,-76! 11,-50! -11,-50!")), Hole);
        });
        AddFace(() =>
        {
            Face.AngryEye(-36, -122, 17, 20, Iris, -1, white: true);
            Face.AngryEye(30, -122, 18, 21, Iris, 1, white: true);
            Face.Eye(-62, -104, 6, 8, Iris);
            Face.Eye(60, -104, 6, 8, Iris);
        }, Body);
    }

    private void PaintLeg(float reach)
    {
        var leg = new Curve(
            new(60, -104 + reach * 12), new(98 + reach * 14, -176 + reach * 40), new(150 + reach * 4, -80 + reach * 14),
            new(158 - reach * 26, -6));
        Ink.Band(leg, Leg, 9, 9, 7, 2);
    }
}
