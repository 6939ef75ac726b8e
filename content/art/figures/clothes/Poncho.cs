/*
 * Paints a ranger's poncho by overriding Outfit's region methods. The poncho itself is drawn in
 * Collar, in a fixed order: fringe, wool, stripes and prints, then the neck scarf. Cape holds the
 * blanket roll instead of a cape, and the other methods draw plain clothes and gear. Rarity
 * matters only for the prints on the wool. The fringe and Stripe carry their own copies of the
 * lower edge's course, so a change to Wool must be matched in both.
 */
namespace Lanterns.Content.Figures;

/// <summary>Ranger: a patterned triangle of wool with a fringe, wide trousers, gaiters.</summary>
public sealed class Poncho(Subject subject) : Outfit(subject)
{
    private const string Wool =
        "-26,-184 -64,-166 -96,-116 -108,-80! -62,-72 -10,-34! 44,-70 112,-82! 98,-120 68,-168 22,-186";

    public override void Cape()
    {
        // A rolled blanket on the back.
        Ink.Band("-20,-70 40,-96 98,-90", Second, 19);
        Ink.Band("4,-102 8,-62", Materials.Leather, 4);
        Ink.Band("66,-112 70,-72", Materials.Leather, 4);
        // This oval is the near end of the roll, so it comes after the band, and the crease on it
        // suggests the rolled layers.
        Ink.Solid(Shape.Oval(100, -90, 12, 18), Second);
        Ink.Crease("95,-96 104,-94 103,-84 97,-84", 2.6f, Second.Line);
    }

    public override void Sleeve(Limb arm)
    {
        arm.Tube(0, .96f, Second, 17, 17, 15, 14);
        arm.Tube(.66f, .98f, Materials.Leather, 13.5f, 14);
        arm.Wraps(.7f, .09f, 3, 13, Materials.Leather.Line);
    }

    public override void Trousers(Leg leg)
    {
        leg.Whole(Dark);
        leg.Tube(0, .68f, Dark, 30, 33, 30, 22);
        leg.Boot(.62f, 17, Materials.Leather);
        leg.Wraps(.68f, .08f, 3, 17, Accent.Base);
        leg.Cuff(.64f, 19, 4.4f, Accent);
    }

    public override void Bodice() => Top(Second, () => Buttons(-8, -90, 18, 3));

    public override void Skirt() => Hips(Dark);

    public override void Belt()
    {
        Belt(-44, 7, Materials.Leather);
        Sign(-8, -38, 10, Metal);
        Ink.Solid("28,-42! 52,-46! 56,-14 42,-4 30,-12", Materials.Leather);
        Ink.Cord("29,-30 42,-26 54,-32", 2, Materials.Leather.Line);
    }

    public override void Collar()
    {
        SKPath wool = Shape.Closed(Wool);
        for (int i = 0; i < 15; i++)
        {
            // Dividing by 14f makes the 15 strands run from exactly 0 to 1; an integer division
            // would give 0 for all but the last.
            float way = i / 14f;
            var from = new Vector2(
                way < .5f ? float.Lerp(-102, -10, way * 2) : float.Lerp(-10, 106, way * 2 - 1), -48 - MathF.Abs(way - .5f) * 66);
            // Strands start above the wool's edge, so painting the wool afterwards hides their
            // tops. They lean outwards by up to 6, and the shorter, thinner second pass leaves a
            // rim.
            Ink.Cord(new Curve(from, from + new Vector2((way - .5f) * 12, 20)), 5, Trim.Line);
            Ink.Cord(new Curve(from, from + new Vector2((way - .5f) * 12, 19)), 3, Trim.Base);
        }
        Ink.Patterned(wool, Main, () =>
        {
            // A negative value lifts the stripe: -20 puts its lowest point at y -48.
            Stripe(-20, 9, Accent);
            Stripe(-36, 4, Second);
            if (Rarity >= 3)
            {
                Ink.Print(Look.Motif, -9, -100, 12, Metal.Base);
                Ink.Print(Look.Motif, -56, -114, 9, Metal.Base, -30);
                Ink.Print(Look.Motif, 46, -116, 9, Metal.Base, 30);
            }
        });
        Ink.Solid("-40,-172 -34,-190 0,-194 36,-192 44,-172 20,-154 -4,-148 -24,-154", Accent);
        Ink.Crease("-36,-168 0,-154 38,-170", 3, Accent.Deep);
    }

    /// <summary>A stripe along the lower edge.</summary>
    private void Stripe(float up, float width, Tones tones) => Ink.At(0, up, () =>
    {
        // Two cords share the point -10,-28, which keeps the corner of the poncho's lower edge
        // sharp.
        Ink.Cord("-120,-74 -62,-66 -10,-28", width, tones.Base);
        Ink.Cord("-10,-28 44,-64 122,-78", width, tones.Base);
    });
}
