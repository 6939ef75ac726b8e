/*
 * Adds painted stripes on the cheeks, one on the left and two on the right, and short horns with a
 * metal ring.
 */
namespace Lanterns.Content.Figures;

public sealed class GiantFolk(Subject subject) : Folk(subject)
{
    private static readonly Tones Horn = "#E7D6BE";

    public override void FaceMarks()
    {
        SKColor paint = Element.Base.Fade(.85f);
        Ink.Crease("-86,50 -70,56 -58,54", 6, paint, fromEdge: true);
        Ink.Crease("44,56 60,58 80,50", 6, paint, fromEdge: true);
        Ink.Crease("48,68 62,70 78,62", 5, paint, fromEdge: true);
    }

    public override void OnHead()
    {
        OnBothSides(-54, 66, -94, () =>
        {
            Ink.Band("0,16 10,-14 6,-48", Horn, 15, 12, .3f);
            Ink.Band("-15,4 14,2", Metal, 4.4f);
        }, 6, 8);
        // The hair follows the horns so that it overlaps their roots; its positions match the
        // horns' and should move with them.
        HairAround(-54, -84, .72f, -10);
        HairAround(66, -84, .8f, 10);
    }
}
