/*
 * Draws a hermit crab living in a patterned teapot. The teapot is Body, painted by PaintPot and
 * registered first; the lid, three legs, head, face and claw follow. The crab itself is the Head
 * part, and the claw is tied to it by the last argument of Add, so it belongs to the crab and not
 * the pot.
 */
namespace Lanterns.Content.Figures;

/// <summary>A hermit crab that has moved into a blue and white teapot.</summary>
public sealed class TeapotHermit : Creature
{
    private static readonly Tones China = "#F4F7FC", Paint = "#3F6FC4", Crab = "#F0805A", Iris = "#3A78C8";

    public TeapotHermit(Ink ink) : base(ink, BodyPlan.Shell, 124)
    {
        Add(Role.Body, Body, 40, -20, PaintPot);
        Add(Role.Loose, "lid", 44, -186, () => Ink.At(44, -190, 6, () =>
        {
            Ink.Solid("-54,8! -38,-16 0,-26 40,-16 56,8! 0,16", China);
            Ink.Cord("-40,-4 0,2 42,-4", 4, Paint.Base);
            Ink.Solid(Shape.Oval(0, -32, 12, 11), Paint);
        }));
        for (int i = 0; i < 3; i++)
        {
            // Gives -96, -62 and -28, one value for each callback. The first leg starts at -62,
            // bends at -92 and stands on -96.
            float x = i * 34 - 96;
            Add(
                Role.Leg, $"leg-{i + 1}", x + 30, -46,
                () => Ink.Band(new Curve(new(x + 34, -46), new(x + 4, -52), new(x, -8)), Crab, 11, 10, 3));
        }
        Add(Role.Head, Head, -30, -70, () =>
        {
            // The eye stalks end 10 below the eye centres in the face, so move each eye with its
            // stalk. Their lower ends vanish under the head painted next.
            Ink.Band("-92,-126 -96,-168", Crab, 7);
            Ink.Band("-48,-130 -46,-176", Crab, 7);
            Ink.Solid("-122,-92 -110,-132 -64,-146 -22,-128 -8,-86 -28,-48 -76,-38 -112,-54", Crab);
        });
        AddFace(() =>
        {
            Face.Eye(-98, -178, 15, 19, Iris);
            Face.Eye(-44, -186, 17, 21, Iris);
            Face.Smile(-70, -84, 12, Crab.Line);
            Face.Blush(-104, -84, 14);
            Face.Blush(-32, -84, 16);
        });
        Add(Role.Arm, "near-claw", -30, -66, () => Ink.At(-76, -30, -8, () =>
        {
            Ink.Solid("40,-30! 10,-34 -30,-30 -64,-8! -30,-6! -52,16! -16,22 26,10 44,-8!", Crab);
            Ink.Crease("-34,-18 -6,-24 20,-20", 5, Crab.Light);
        }), Head);
    }

    private void PaintPot()
    {
        Ink.Band("132,-150 190,-160 194,-96 138,-76", China, 11);
        Ink.Patterned("-50,-86 -34,-150 20,-190 76,-188 128,-150 146,-90 120,-34 40,-16 -30,-36", China, () =>
        {
            Ink.Cord("-60,-150 40,-132 150,-152", 6, Paint.Base);
            Ink.Cord("-60,-48 40,-30 150,-50", 6, Paint.Base);
            // The white spot shares the flower's centre and must follow it. The leaves are one
            // motif at three angles.
            Ink.Print(Motif.Flower, 70, -92, 26, Paint.Base);
            Ink.Spot(70, -92, 7, 7, China.Base);
            Ink.Print(Motif.Leaf, 104, -74, 16, Paint.Light, 110);
            Ink.Print(Motif.Leaf, 42, -116, 14, Paint.Light, -50);
            Ink.Print(Motif.Leaf, 112, -112, 14, Paint.Light, 60);
        });
        // The dark opening goes on last, over the painted pattern, where the crab comes out.
        Ink.Solid(Shape.Oval(-34, -92, 30, 50), Paint.InShade());
    }
}
