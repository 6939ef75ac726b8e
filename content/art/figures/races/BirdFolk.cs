/*
 * Gives a figure feathered ears, a fan tail and, whatever the rarity, the shared feather wing, in
 * blends of hair and element colours.
 */
namespace Lanterns.Content.Figures;

public sealed class BirdFolk(Subject subject) : Folk(subject)
{
    private Tones Plumage => Hair.Mix(Element.Base, .35f);

    public override Action? Wing => () => FeatherWing.Paint(Ink, Hair.Mix(SKColors.White, .35f), Element.Base);

    public override Action? Tail => () =>
    {
        // Counting down leaves feather 0 on top. Its tip is at 90,86 and that of feather 4 at
        // 162,-18, so the fan opens upwards.
        for (int i = 4; i >= 0; i--)
        {
            var feather = new Curve(new(12, -8), new(44 + i * 12, 30 - i * 6), new(90 + i * 18, 86 - i * 26));
            Ink.Band(feather, i % 2 == 0 ? Accent : Plumage, 7, 13, 12, .5f);
        }
    };

    public override void Ears() => OnBothSides(-88, 94, 2, () =>
    {
        Ink.Band("-4,20 30,20 56,16", Plumage, 9, 14, .4f);
        Ink.Band("-4,14 30,0 61,-18", Accent, 9, 14, .4f);
        Ink.Band("-4,8 30,-20 66,-52", Plumage, 9, 14, .4f);
    }, farSize: .85f);
}
