/*
 * Puts a shining drop on top of the head, in the colour of the hair, and sets four bubbles around
 * the body.
 */
namespace Lanterns.Content.Figures;

public sealed class SlimeFolk(Subject subject) : Folk(subject)
{
    public override void OnHead()
    {
        Ink.Solid("8,-166! 34,-126 28,-100 8,-94 -12,-100 -18,-126", Hair);
        Ink.Spot(0, -120, 6, 10, SKColors.White.Fade(.8f));
    }

    public override void Wisps()
    {
        Bubble(-150, -430, 18);
        Bubble(166, -360, 13);
        Bubble(-170, -250, 11);
        Bubble(160, -180, 17);
    }

    private void Bubble(float x, float y, float radius)
    {
        // Fill, rim and highlight go on in that order. The highlight sits up and to the left: for
        // radius 18 it is shifted by 6.3 and 7.2.
        Ink.Spot(x, y, radius, radius, Element.Light.Fade(.5f));
        Ink.Stroke(Shape.Oval(x, y, radius, radius), 2.4f, Element.Base.Fade(.8f));
        Ink.Spot(x - radius * .35f, y - radius * .4f, radius * .28f, radius * .2f, SKColors.White);
    }
}
