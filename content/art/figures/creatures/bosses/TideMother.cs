/*
 * Builds a sea serpent that rises out of painted waves. The constructor registers tail, coil,
 * body, head and waves with their delegates; the fins and barbels have Head as their parent. Torso
 * places its spines, scales and belly lines along the curves Neck and Belly, so these two strings
 * shape most of the body. The cut lower ends of neck and coil lie near y 0, where the waves are
 * painted.
 */
namespace Lanterns.Content.Figures;

/// <summary>The serpent that pulls the tides, with a crown from a wreck.</summary>
public sealed class TideMother : Creature
{
    /// <summary>
    /// Neck and Belly both run from the water upwards, so a place near 0 is low and one near 1 is
    /// high on either curve. Keep that direction, because the loops in Torso count on it.
    /// </summary>
    private const string Neck = "-150,10 -100,-90 30,-160 70,-300 0,-430";
    private const string Belly = "-190,10 -140,-80 -10,-160 20,-290 -50,-400";
    private static readonly Tones Blue = "#3C7FD0", Pale = "#D6F1F2", Fin = "#7FE0DC", Pink = "#F59DB4", Pearl = "#FFF6EE";
    private static readonly Tones Iris = "#F2C533";
    private static readonly Tones Wave = "#8FD6F0", Foam = "#D9F3FA";

    public TideMother(Ink ink) : base(ink, BodyPlan.Boss, 330)
    {
        Add(Role.Fixed, "aura", -20, -400, () => Ink.Aura(Element.Water, -20, -400, 420), Root);
        Add(Role.Tail, "tail", 200, -10, () =>
        {
            Ink.Band("190,10 300,-130 250,-250 330,-330", Blue.InShade(), 56, 48, 34, 16);
            // The tail fin is drawn around 0,0 and placed at 334,-340, just past the end of the
            // tail's curve at 330,-330.
            Ink.At(334, -340, 16, () =>
                Ink.Solid("-10,10! -90,-60 -100,-130! -40,-110 0,-60! 40,-120 110,-130! 90,-50 16,14!", Fin));
        });
        Add(Role.Loose, "coil", 100, 0, () =>
        {
            // The two small fins come before the coil so that its band covers their roots. Coil
            // and tail are shaded to stay behind the neck.
            Ink.Band("150,-190 176,-226 214,-210", Fin, 16, 18, .4f);
            Ink.Band("90,-196 106,-236 148,-232", Fin, 16, 18, .4f);
            Ink.Band("-10,10 60,-120 160,-120 220,20", Blue.InShade(), 70, 66, 64, 62);
        });
        Add(Role.Body, Body, -100, 0, Torso);
        // The same fin as the near one, mirrored and at .8 of its size.
        Add(Role.Wing, "far-fin", -170, -530, () => Ink.At(-170, -530, 0, -.8f, .8f, HeadFin), Head);
        Add(Role.Wing, "near-fin", 96, -530, () => Ink.At(96, -530, HeadFin), Head);
        Add(Role.Head, Head, 0, -420, PaintHead);
        AddFace(() =>
        {
            Face.AngryEye(-150, -552, 25, 34, Iris, -1, white: true);
            Face.AngryEye(-14, -552, 31, 39, Iris, 1, white: true);
        });
        Add(
            Role.Loose, "far-barbel", -200, -450, () => Ink.Band("-200,-450 -280,-440 -300,-370 -350,-360", Fin, 9, 8, 7, .4f),
            Head);
        Add(Role.Loose, "near-barbel", 10, -430, () => Ink.Band("10,-430 90,-390 100,-320 150,-300", Fin, 9, 8, 7, .4f), Head);
        // The waves have Root as their parent instead of Body, so they belong to the water and not
        // to the serpent.
        Add(Role.Fixed, "waves", 0, 0, Waves, Root);
    }

    private void Torso()
    {
        Curve neck = Curve.Through(Neck), belly = Curve.Through(Belly);
        // The places are fractions of the neck's length. Each spine is moved 78 units sideways
        // from the curve, and the neck is painted afterwards to cover the roots.
        foreach (float place in new[] { .3f, .48f, .66f, .84f })
        {
            Vector2 at = neck.At(place) - neck.Across(place) * 78;
            Ink.At(at.X, at.Y, () => Ink.Solid("-16,20! 30,-40 76,-34! 60,0 64,30! 20,34", Fin));
        }
        Ink.Band(neck, Blue, 80, 86, 84, 78, 70);
        Ink.Scales(Curve.Through("-100,-60 60,-150 110,-300 40,-420").Band([34, 40, 38, 26]), 34, Blue.Shade);
        Ink.Strip(belly, Pale, 34, 44, 44, 42, 40);
        for (int i = 0; i < 7; i++)
        {
            // Seven lines from .12 to .81 of the belly. Each is a curve of three points whose
            // middle one is pushed 9 units along the belly, so the line bows instead of lying
            // flat.
            float place = .12f + i * .115f;
            Vector2 at = belly.At(place), side = belly.Across(place) * 36;
            Ink.Cord(new Curve(at - side, at + belly.Along(place) * 9, at + side), 5, Pale.Deep);
        }
        for (int i = 0; i < 7; i++)
        {
            // A necklace on the lower part of an ellipse around -30,-392. The f in 6f is needed,
            // as whole-number division would give 0 for the first six pearls. Number 3 has angle
            // 90 and sits lowest, at -30,-348; it is the pink one.
            float angle = float.Lerp(20, 160, i / 6f);
            Ink.Gem(-30 + 92 * Angle.Cos(angle), -392 + 44 * Angle.Sin(angle), 15, i == 3 ? Pink : Pearl);
        }
    }

    private void HeadFin()
    {
        Ink.Solid("-20,60! 0,-40 90,-140! 100,-80 160,-80! 130,-20 160,30! 100,40 90,100! 20,90", Fin);
        // The four creases start from one point, 0,40, and spread towards the tips of the fin.
        Ink.Crease("0,40 50,-10 96,-110", 5, Fin.Deep, fromEdge: true);
        Ink.Crease("0,40 56,12 110,-54", 5, Fin.Deep, fromEdge: true);
        Ink.Crease("0,40 60,34 122,2", 5, Fin.Deep, fromEdge: true);
        Ink.Crease("0,40 60,56 110,58", 5, Fin.Deep, fromEdge: true);
    }

    private void PaintHead()
    {
        Ink.Solid("-40,-690 60,-664 116,-580 110,-480 50,-410 -60,-386 -170,-400 -226,-460 -210,-530 -176,-640", Blue);
        // The pale jaw lies over the blue skull, so the grin and nostrils have to come after it.
        Ink.Solid("-222,-464 -160,-498 -70,-490 10,-450 -10,-400 -90,-382 -170,-396", Pale);
        Face.Grin(-116, -440, 52, 26, 5);
        Ink.Spot(-190, -480, 7, 5, Blue.Line);
        Ink.Spot(-150, -486, 7, 5, Blue.Line);
        // Here Z is the radius across, and the height is .8 of it: 14 across gives 11.2.
        foreach (Vector3 spot in new Vector3[] { new(40, -600, 14), new(66, -570, 11), new(50, -540, 9), new(10, -640, 10) })
        {
            Ink.Solid(Shape.Oval(spot.X, spot.Y, spot.Z, spot.Z * .8f), "#6FB2F0");
        }
        Ink.Crown(-50, -700, 1.5f, -6, Pink);
    }

    private void Waves()
    {
        // Two rows of water. The foam comes second and lies lower and wider, from -440 to 450
        // against -400 to 420, so the first row shows above it. Both reach below y 10, where the
        // neck begins, and cover its end.
        Ink.Solid(
            "-400,30! -400,-14 -340,-30 -290,-6! -250,-50 -180,-60 -130,-10! -60,-50 20,-50 70,-4! 130,-46 210,-44 250,0! " +
            "300,-34 370,-26 " +
            "420,0 420,30! 0,50", Wave);
        Ink.Solid(
            "-440,60! -430,24 -350,10 -310,30! -230,-16 -150,26! -50,-6 40,28! 130,-10 220,26! 300,2 390,24! 450,40 450,60! 0,76",
            Foam);
    }
}
