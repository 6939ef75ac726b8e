/*
 * Builds a sitting lion with a burning mane. The constructor registers tail, body, legs, mane and
 * head with the delegates that paint them, and AddFace adds eyes and grin in the same coordinates
 * as the head. Head, ears and mane are all arranged around x -34, so moving one of them alone
 * makes the face lopsided. The mane is three parts, so its rings are separate from one another.
 */
namespace Lanterns.Content.Figures;

/// <summary>The stone lion of the temple gate. At noon its mane burns.</summary>
public sealed class NoonLion : Creature
{
    private static readonly Tones Stone = "#F3DDB0", Mane = "#F4A938", Ray = "#FFD65C", Nose = "#B4553A", Teal = "#4FB0A6";
    private static readonly Tones Iris = "#E8783A";
    private static readonly Tones Muzzle = "#FFF4D8";

    public NoonLion(Ink ink) : base(ink, BodyPlan.Boss, 290)
    {
        Add(Role.Fixed, "aura", 0, -400, () => Ink.Aura(Element.Light, 0, -400, 440), Root);
        // The flame is set by hand around the tail's end at 300,-290: glow first, then the large
        // flame, then the bright one inside it.
        Add(Role.Tail, "tail", 190, -130, () =>
        {
            Ink.Band("170,-120 280,-110 330,-200 300,-290", Stone, 20, 18, 16, 14);
            Ink.Glow(300, -330, 90, Ray.Base, .7f);
            Ink.Solid("270,-290! 250,-360 310,-430! 340,-360 330,-290 300,-274", Mane);
            Ink.Solid("288,-300! 280,-350 308,-390! 320,-340 312,-300", Ray);
        });
        Add(Role.Body, Body, 60, -30, Torso);
        // FrontLeg has its own x but keeps the common y, from the shoulder at -230 down to the
        // ground at 0, so only x is shifted for the two legs.
        Add(Role.Leg, "far-paw", -70, -230, () => Ink.At(-96, 0, FrontLeg));
        Add(Role.Leg, "near-paw", 60, -230, () => Ink.At(46, 0, FrontLeg));
        for (int i = 0; i < 3; i++)
        {
            // The copy matters. A for loop has one i for all its rounds, so delegates run after
            // the loop would all see 3 and paint the same ring of 11 flames.
            int ring = i;
            Add(Role.Loose, $"mane-{i + 1}", -30, -470, () => Flames(ring), Head);
        }
        Add(Role.Head, Head, -20, -330, PaintHead);
        AddFace(() =>
        {
            Face.AngryEye(-112, -500, 28, 34, Iris, -1, white: true);
            Face.AngryEye(34, -500, 33, 38, Iris, 1, white: true);
            Face.Grin(-44, -396, 50, 30, 5);
        });
    }

    private void Torso()
    {
        Ink.Solid("-90,-300 0,-350 120,-320 210,-200 220,-70 160,0! -70,0! -110,-140", Stone);
        // The haunch has the same tone as the body and is laid over it, so its place in the order
        // is what sets it off.
        Ink.Solid("110,-130 190,-150 240,-80 226,0! 90,0! 80,-70", Stone);
        Ink.Crease("104,-30 110,-90 160,-118", 8, Stone.Deep);
        Ink.Crease("150,0 152,-30", 6, Stone.Deep, fromEdge: true);
        Ink.Crease("184,0 186,-28", 6, Stone.Deep, fromEdge: true);
    }

    private void FrontLeg()
    {
        Ink.Solid("-52,-230 -46,-90 -58,-30 -50,0! 52,0! 60,-30 48,-90 58,-230", Stone);
        Ink.Band("-46,-84 0,-72 50,-84", Teal, 11);
        Ink.Gem(0, -76, 15, Mane);
        Ink.Crease("-16,0 -18,-34", 7, Stone.Deep, fromEdge: true);
        Ink.Crease("18,0 18,-34", 7, Stone.Deep, fromEdge: true);
    }

    /// <summary>Three rings of flames, the outer ones first.</summary>
    private void Flames(int ring)
    {
        // Rings 0, 1 and 2 get 17, 15 and 13 flames at radius 216, 186 and 156. The middle ring is
        // the bright one, which keeps neighbouring rings apart.
        int count = 17 - ring * 2;
        float radius = 216 - ring * 30;
        Tones tones = ring == 1 ? Ray : Mane;
        for (int i = 0; i < count; i++)
        {
            // The flames share the full circle evenly, and each ring is turned 10 degrees further
            // than the last so that the flames do not line up. Taking off 90 makes angle 0 point
            // up: the first flame of ring 0 stands at -34,-682. The flame itself is drawn upright,
            // so it takes the angle without the 90.
            float angle = i * 360f / count + ring * 10;
            Vector2 at = new Vector2(-34, -466) + Angle.Towards(angle - 90) * radius;
            Ink.At(at.X, at.Y, angle, () => Ink.Solid("-46,52! -44,-6 -22,-50 16,-90! 20,-40 44,4 44,52!", tones));
        }
    }

    private void PaintHead()
    {
        // The ears stand at -166 and 98, equally far from x -34, and go before the skull so that
        // it covers their roots.
        Ink.At(-166, -600, 0, -1, 1, Ear);
        Ink.At(98, -600, Ear);
        Ink.Solid("-34,-636 70,-616 138,-540 140,-450 84,-374 -34,-340 -150,-374 -206,-450 -202,-540 -138,-616", Stone);
        Ink.Solid("-120,-440 -78,-462 -44,-448 -8,-462 40,-440 38,-384 -6,-356 -44,-348 -84,-356 -122,-386", Muzzle);
        Ink.Flat("-78,-466! -44,-474 -10,-466! -30,-440 -44,-434 -60,-440", Nose.Base);
        Ink.Cord("-44,-436 -44,-414", 5, Nose.Line);
        foreach (Knot dot in Knot.Parse("-96,-420 -88,-402 8,-420 0,-402"))
        {
            Ink.Spot(dot.At.X, dot.At.Y, 4, 4, Nose.Base);
        }
        Ink.Crease("-150,-566 -112,-580 -72,-560", 9, Mane.Deep);
        Ink.Crease("86,-572 40,-584 2,-562", 9, Mane.Deep);
        // The glow and the sign share one centre on the forehead; the glow has to come first or it
        // would wash over the sign.
        Ink.Glow(-36, -588, 56, Ray.Base, .8f);
        Ink.Sign(Motif.Sun, -36, -588, 42, Materials.Gold);
    }

    private void Ear()
    {
        Ink.Solid("-34,30 -30,-26 10,-50 50,-30 48,20 10,44", Stone);
        Ink.Solid("-14,22 -10,-12 12,-26 32,-12 30,14 8,28", Mane);
    }
}
