/*
 * Paints a healer's dress by overriding Outfit's region methods, with the skirt built from five
 * calls to OnePetal. The Petal outline serves as both fill and border there, so one edit to the
 * constant changes both. The satchel is split between methods: Belt draws the bag and Collar its
 * strap. Rarity adds the cape's edge, a stronger petal border and a printed motif.
 */
namespace Lanterns.Content.Figures;

/// <summary>Healer: a skirt of petals, a hooded half cape, a satchel with the sign.</summary>
public sealed class PetalDress(Subject subject) : Outfit(subject)
{
    private const string Petal = "-15,0! 17,0! 36,56 24,92 2,118! -20,92 -34,56";

    public override void Cape()
    {
        Hang("-40,-166 44,-168 100,30 -70,34", 5, Second.InShade(), Rarity >= 3 ? Edge() : null, 16, 12);
        // The hood lies on the back.
        Ink.Solid("-56,-158 -40,-190 0,-200 48,-192 70,-158 40,-136 -20,-136", Second);
    }

    public override void Sleeve(Limb arm)
    {
        arm.Tube(0, .96f, Main, 16, 16, 14, 13);
        arm.Tube(.64f, .98f, Second, 14, 17);
        arm.Cuff(.66f, 14.5f, 3, Trim);
        // This short outer sleeve comes last because it is wider than the main one and must lie
        // over its top.
        arm.Tube(0, .3f, Accent, 19, 23);
    }

    public override void Trousers(Leg leg)
    {
        leg.Whole(Look.Woman ? Materials.White : Second);
        leg.Boot(.66f, 16.5f, Materials.Leather);
        leg.Cuff(.66f, 17.5f, 4.4f, Accent);
        leg.Wraps(.74f, .09f, 2, 15, Accent.Base);
    }

    public override void Bodice() => Top(Main, () =>
    {
        Ink.Solid("-80,-130! -34,-132! -6,-96! 34,-134! 80,-130! 80,-20! -80,-20!", Second);
        Ink.Cord("-80,-130 -34,-132 -6,-96", 3, Trim.Base);
        Ink.Cord("-6,-96 34,-134 80,-130", 3, Trim.Base);
        Buttons(-6, -82, 16, 2, 3);
    });

    public override void Skirt()
    {
        // The petals go from the outside in, so the middle one overlaps its neighbours. Left and
        // right get turns of opposite sign, which spreads them into a fan, and the length grows
        // from .94 to 1.1 towards the middle.
        OnePetal(-34, 24, Accent, .94f);
        OnePetal(40, -24, Accent, .94f);
        OnePetal(-19, 10, Main, 1.04f);
        OnePetal(27, -12, Main, 1.04f);
        OnePetal(3, -1, Main, 1.1f);
    }

    public override void Belt()
    {
        Belt(-46, 6, Second);
        Sign(-6, -40, 11, Metal);
        Ink.Solid("26,-34! 62,-38! 66,2 46,12 30,6", Materials.Leather);
        // The flap covers the bag's upper part, and the sign is placed on both last.
        Ink.Solid("25,-36! 63,-40! 60,-18 45,-12 30,-16", Materials.Leather);
        Sign(46, -18, 7, Materials.White);
    }

    public override void Collar()
    {
        // The strap ends at 44,-40, on the top edge of the satchel's flap; if the bag moves, this
        // point must follow.
        Ink.Strip("-42,-158 0,-96 44,-40", Materials.Leather, 4);
        Ink.Solid("-30,-180 -60,-164 -78,-132! -44,-128 -4,-152! 40,-130 82,-136! 62,-166 26,-182 0,-168", Second);
        Ink.Band("-76,-134 -44,-132 -4,-154", Trim, 3);
        Ink.Band("-4,-154 40,-134 80,-138", Trim, 3);
        Sign(-4, -152, 12, Metal);
        Gem(-4, -152, 5);
    }

    private void OnePetal(float x, float turn, Tones tones, float length) =>
        Ink.At(x, -44, turn, 1, length * Lowered(1) * 1.02f, () =>
        Ink.Patterned(Petal, tones, () =>
        {
            Ink.Crease("2,112 0,60 0,14", 3, tones.Deep, fromEdge: true);
            // The stroke is centred on the outline, so about half of its 15 units falls inside the
            // petal.
            Ink.Stroke(Shape.Closed(Petal), 15, Trim.Base.Fade(Rarity >= 2 ? 1 : .6f));
            if (Rarity >= 4)
            {
                Ink.Print(Look.Motif, 0, 82, 8, Metal.Base);
            }
        }));
}
