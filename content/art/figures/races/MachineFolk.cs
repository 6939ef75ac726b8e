/*
 * Paints the mechanical parts of a figure. Rarity 5 is the dividing line: below it there is a
 * cable tail and no wing, from it on there are plates and no tail, so a figure never gets both
 * from this class.
 */
namespace Lanterns.Content.Figures;

/// <summary>Ear discs with aerials, seams in the cheeks, a plug for a tail, plates for wings.</summary>
public sealed class MachineFolk(Subject subject) : Folk(subject)
{
    public override Action? Wing => Rarity >= 5 ? Plates : null;

    public override Action? Tail => Rarity >= 5 ? null : () =>
    {
        Ink.Band("14,-4 70,30 124,16 150,-36", Materials.Steel, 5.4f);
        // The plug sits where the cable ends, near 150,-36, so both positions belong together.
        Ink.At(150, -38, 8, () =>
        {
            Ink.Solid("-12,4! -13,-22! 13,-22! 12,4!", Materials.White);
            Ink.Band("-6,-24 -6,-38", Metal, 2.4f);
            Ink.Band("6,-24 6,-38", Metal, 2.4f);
        });
    };

    public override void FaceMarks()
    {
        Ink.Cord("-66,84 -58,66 -70,52", 2.2f, Skin.Deep);
        Ink.Cord("36,98 40,72 62,60", 2.2f, Skin.Deep);
        Ink.Spot(40, 72, 3, 3, Element.Base);
    }

    public override void OnHead() => OnBothSides(-100, 108, 4, () =>
    {
        // The aerial comes first so that the ear disc painted afterwards covers its foot.
        Ink.Band("14,-10 26,-60 40,-106", Materials.Steel, 5, 4.4f, 2.6f);
        Ink.Glow(41, -112, 18, Element.Light, .8f);
        Ink.Solid(Shape.Oval(41, -112, 8, 8), Element);
        Ink.Solid(Shape.Oval(8, 14, 25, 30), Materials.White);
        Ink.Solid(Shape.Oval(11, 14, 15, 19), Materials.Steel);
        Ink.Solid(Shape.Oval(12, 14, 7.5f, 9), Element);
    }, farSize: .8f);

    private void Plates()
    {
        // Five plates fan out from -62 to 46 degrees and shrink from full size to .72. Counting
        // down puts the largest on top, and the hub after the loop covers the point where they
        // meet.
        for (int i = 4; i >= 0; i--)
        {
            // The drawing reads the loop's own i, so it counts on At running it before the next
            // step changes i.
            Ink.At(14, -6, i * 27 - 62, 1 - i * .07f, 1, () =>
            {
                Ink.Glow(150, 0, 34, Element.Light, .6f);
                Ink.Solid("20,-9! 60,-17 150,-8! 170,0! 150,8! 60,13 20,9!", i % 2 == 0 ? Materials.White : Materials.Silver);
                Ink.Cord("56,0 140,0", 4, Element.Base);
            });
        }
        Ink.Solid(Shape.Oval(12, -4, 18, 18), Materials.Steel);
        Ink.Solid(Shape.Oval(12, -4, 8, 8), Element);
    }
}
