namespace Lanterns.Content.Figures;

/// <summary>Colour and sign of an element, the same on badges, backgrounds, creatures and people.</summary>
public static class ElementLook
{
    private static readonly Tones[] Colours = ["#E8533A", "#3A8FE8", "#4FAE52", "#F2C533", "#8B54C4"];
    private static readonly Motif[] Signs = [Motif.Flame, Motif.Drop, Motif.Leaf, Motif.Sun, Motif.Moon];

    public static Tones Tones(this Element element) => Colours[(int)element];

    public static Motif Sign(this Element element) => Signs[(int)element];
}
