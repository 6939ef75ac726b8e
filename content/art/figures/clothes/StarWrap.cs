/*
 * Paints a layered, crossed robe by overriding Outfit's region methods. The hanging sleeve is the
 * intricate part: Sleeve measures the forearm and sets up a turned and scaled space, in which Flag
 * draws the cloth as if the arm lay flat. The other methods stack layers, so the order of their
 * calls decides what crosses over what. Rarity adds a necklace from 3 and a floating scarf from 4.
 */
namespace Lanterns.Content.Figures;

/// <summary>Mage: a crossed robe in layers, a wide sash tied in a knot, sleeves that hang like flags.</summary>
public sealed class StarWrap(Subject subject) : Outfit(subject)
{
    public override float Stride => .6f;

    public override void Cape()
    {
        if (Rarity >= 4)
        {
            // A floating scarf of night, in an arc behind the shoulders.
            Ink.Band("-150,30 -112,-60 -70,-150 0,-178 74,-152 124,-56 176,44", Second, .4f, 13, 15, 14, 15, 14, .4f);
        }
    }

    /// <summary>
    /// The 150 matches the lowest point of the under layer in Skirt; change both together.
    /// </summary>
    public override void SkirtInside() => Ink.Solid(Shape.Oval(4, Lowered(150) + 2, 76, 13), Second.InShade());

    public override void Sleeve(Limb arm)
    {
        arm.Tube(0, .55f, Main, 17, 18, 17);
        arm.Tube(.85f, 1, Skin, 10);
        arm.On(.6f, _ =>
        {
            // The point passed in is ignored, since the sleeve needs two points on the arm: .48 as
            // the elbow and .95 as the wrist end.
            Vector2 elbow = arm.At(.48f), forearm = arm.At(.95f) - elbow;
            // A forearm that points left turns the drawing over, which would make the cloth hang
            // upwards. Flipping the vertical scale brings the long edge down again.
            float down = forearm.X < 0 ? -1 : 1;
            // Flag is drawn for a forearm of 64 units, so a length of 48 gives a scale of .75
            // along the arm and leaves the drop unchanged.
            Ink.At(elbow.X, elbow.Y, Angle.Of(forearm), forearm.Length() / 64, down, Flag);
        });
    }

    public override void Trousers(Leg leg)
    {
        leg.Whole(Materials.White);
        leg.Boot(.8f, 15, Dark);
        leg.Cuff(.8f, 16, 3.6f, Accent);
    }

    public override void Bodice() => Top(Main, () =>
    {
        Ink.Flat("-30,-190! 24,-190! -4,-140!", Materials.White.Base);
        Ink.Strip("32,-188 4,-136 -46,-84", Second, 9);
        Ink.Cord("32,-188 4,-136 -46,-84", 3, Trim.Base);
        // The second lapel comes after the first one and its cord, so it crosses over both.
        Ink.Strip("-34,-188 -8,-134 44,-80", Second, 9);
        Ink.Cord("-34,-188 -8,-134 44,-80", 3, Trim.Base);
    });

    public override void Skirt()
    {
        Hang("-38,-46 42,-46 80,150 -72,146", 5, Second, new(Trim), 12, 8, true);
        Hang("-40,-46 44,-46 92,104 -82,118", 6, Main, Edge(2), 12, 10, true);
        Ink.Crease("-2,-40 -12,30 -40,84", 3, Main.Deep, fromEdge: true);
    }

    public override void Belt()
    {
        Ink.Solid("-43,-84! 0,-74 46,-86! 48,-42! 2,-32 -44,-40!", Accent);
        Ink.Cord("-44,-62 2,-53 48,-64", 6, Trim.Base);
        Ink.Strip("-18,-52 -32,-14 -26,36", Accent, 6, 10, 11);
        Ink.Strip("-12,-52 0,-18 -4,26", Accent, 6, 10, 11);
        // The knot must follow the two hanging ends to cover their tops.
        Ink.Solid(Shape.Oval(-16, -56, 14, 12), Accent);
        Sign(-16, -56, 9, Metal);
    }

    public override void Collar()
    {
        Ink.Strip("30,-190 8,-166 -8,-146", Second, 7);
        Ink.Strip("-32,-190 -18,-168 -6,-146", Second, 7);
        if (Rarity >= 3)
        {
            Ink.Band("-40,-152 -6,-126 42,-154", Metal, 2.2f);
            Gem(-6, -126, 7);
        }
    }

    /// <summary>The sleeve along the forearm, from elbow to wrist; its long edge hangs down.</summary>
    private void Flag() => Ink.Patterned("0,-16! 60,-19! 64,14 68,62! 34,50 0,17!", Main, () =>
    {
        // The border runs from y -30 to 72, beyond the cloth's own -19 to 62, so it spans the
        // whole outer edge.
        Ink.Cord("58,-30 64,14 70,72", 15, Second.Base);
        Ink.Cord("58,-30 64,14 70,72", 4, Trim.Base);
    });
}
