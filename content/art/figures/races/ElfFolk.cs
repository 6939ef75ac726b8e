/*
 * Adds long pointed ears in the tones of the skin and, from rarity 3, two leaf prints on one
 * cheek.
 */
namespace Lanterns.Content.Figures;

public sealed class ElfFolk(Subject subject) : Folk(subject)
{
    public override void Ears() => OnBothSides(-84, 92, 18, () =>
    {
        Ink.Solid("-6,16! 10,-10 52,-34 96,-40! 74,-8 38,18 4,30", Skin);
        // Painted second, in the skin's shade, so that it reads as the hollow of the ear.
        Ink.Soft(Shape.Closed("8,10! 24,-8 56,-22 76,-27! 54,-2 28,12"), Tones.Of(Skin.Shade), 3);
    }, farTurn: 10, farSize: .7f);

    public override void FaceMarks()
    {
        if (Rarity >= 3)
        {
            Ink.Print(Motif.Leaf, 62, 50, 8, Element.Base.Fade(.8f), 40);
            Ink.Print(Motif.Leaf, 74, 58, 6, Element.Base.Fade(.8f), 70);
        }
    }
}
