namespace Lanterns.Content.Figures;

/// <summary>Small things that appear everywhere: gems and the person's sign.</summary>
public static class InkOrnaments
{
    public static void Gem(this Ink ink, float x, float y, float radius, Tones tones, Tones? setting = null)
    {
        if (setting != null)
        {
            ink.Solid(Shape.Oval(x, y, radius + 3.4f, radius + 3.4f), setting);
        }
        ink.Solid(Shape.Oval(x, y, radius, radius), tones);
        ink.Spot(x - ink.Facing * radius * .3f, y - radius * .38f, radius * .34f, radius * .25f, SKColors.White.Fade(.92f));
    }

    public static void Sign(this Ink ink, Motif motif, float x, float y, float radius, Tones tones, float turn = 0) =>
        ink.Solid(motif.Cut(radius, x, y, turn), tones, radius * .22f);

    /// <summary>The sign as a flat print on cloth or in the air.</summary>
    public static void Print(this Ink ink, Motif motif, float x, float y, float radius, SKColor colour, float turn = 0) =>
        ink.Flat(motif.Cut(radius, x, y, turn), colour);
}
