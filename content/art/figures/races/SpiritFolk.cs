/*
 * Paints a spark on the brow, a halo above the head and three flames beside the body, all from the
 * element's colours.
 */
namespace Lanterns.Content.Figures;

/// <summary>A halo, a light on the brow, small flames around; the legs fade into mist.</summary>
public sealed class SpiritFolk(Subject subject) : Folk(subject)
{
    public override void FaceMarks() => Ink.Print(Motif.Spark, -16, -18, 11, Element.Base.Fade(.85f));

    public override void OnHead() =>
        Ink.Solid(
            Shape.Oval(4, -152, 74, 17).Without(Shape.Oval(4, -154, 60, 9)), Tones.Of(Element.Light.Mix(SKColors.White, .4f)));

    public override void Wisps()
    {
        Flame(-206, -500, 30);
        Flame(208, -330, 24);
        Flame(-186, -180, 18);
    }

    private void Flame(float x, float y, float size)
    {
        Ink.Glow(x, y, size * 1.7f, Element.Light, .5f);
        Ink.Sign(Motif.Flame, x, y, size, Element.Mix(SKColors.White, .35f));
        Ink.Print(Motif.Drop, x, y + size * .28f, size * .42f, SKColors.White.Fade(.85f));
    }
}
