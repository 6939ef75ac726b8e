namespace Lanterns.Content.Figures;

/// <summary>Glasses, which are drawn over the fringe, and eye patches, which are drawn under it.</summary>
public sealed class Eyewear(Subject subject) : Painter(subject)
{
    public void UnderFringe()
    {
        if (Look.Mark == FaceMark.EyePatch)
        {
            Ink.Cord("-80,-8 -10,-36 90,-64", 5.6f, Materials.Black.Base);
            Ink.Solid("-86,-4! -54,-10 -22,4! -26,44 -54,62 -84,40", Materials.Black);
            Ink.Print(Look.Motif, -54, 24, 12, Metal.Base);
        }
    }

    public void OverFringe()
    {
        if (Look.Mark == FaceMark.Glasses)
        {
            Ink.Cord("-28,24 -18,18 -2,24", 4.6f, Metal.Line);
            Ink.Cord("68,22 100,14", 4.6f, Metal.Line);
            Lens(-56, 30);
            Lens(34, 37);
        }
    }

    private void Lens(float x, float width)
    {
        SKPath lens = Shape.Oval(x, 30, width, 34);
        Ink.Flat(lens, SKColors.White.Fade(.16f));
        Ink.Inside(lens, () => Ink.At(x, 30, () => Ink.Flat("-40,12! 8,-40! 20,-40! -40,34!", SKColors.White.Fade(.3f))));
        Ink.Stroke(lens, 6.4f, Metal.Line);
        Ink.Stroke(lens, 3.6f, Metal.Base);
    }
}
