/*
 * Adds a fish tail, fins at the sides of the head and the cheek scales that DragonFolk paints,
 * here with this figure's own tones.
 */
namespace Lanterns.Content.Figures;

public sealed class MerFolk(Subject subject) : Folk(subject)
{
    public override Action? Tail => () =>
    {
        Ink.Band("10,0 66,62 134,96 178,74", Scales, 22, 20, 13, 9);
        // The fin's origin lies at the end of the tail band, near 178,74, and its three creases
        // meet there, so the turn of -18 swings it about that joint.
        Ink.At(176, 76, -18, () =>
        {
            Ink.Solid("-8,-10! 20,-56 66,-72! 52,-30 58,0! 66,44 40,62! 12,34 -8,12!", Scales.Mix(SKColors.White, .3f));
            Ink.Crease("46,-44 24,-20 0,0", 3, Scales.Deep);
            Ink.Crease("46,-2 24,0 0,0", 3, Scales.Deep);
            Ink.Crease("46,40 24,20 0,0", 3, Scales.Deep);
        });
    };

    public override void FaceMarks() => DragonFolk.CheekScales(Ink, Scales, Skin);

    public override void OnHead() => OnBothSides(-96, 104, 4, () =>
    {
        Ink.Solid("-4,26! 6,-8 44,-46! 46,-20 72,-22! 62,4 78,16! 50,28 52,46! 20,40", Scales);
        // These creases too start from one point, 6,18, and run out towards the fin's three tips.
        Ink.Crease("6,18 24,4 40,-28", 3, Scales.Deep, fromEdge: true);
        Ink.Crease("6,18 30,12 48,-3", 3, Scales.Deep, fromEdge: true);
        Ink.Crease("6,18 36,20 56,22", 3, Scales.Deep, fromEdge: true);
    }, farSize: .8f);
}
