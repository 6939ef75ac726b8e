namespace Lanterns.Content.Figures;

/// <summary>
/// What a unit type holds: a weapon in the near hand, perhaps an item in the far one. The grip is at 0,0, and things point up.
/// </summary>
public abstract class Arms(Subject subject) : Painter(subject)
{
    public abstract Action? Weapon { get; }

    public virtual Action? Item => null;

    /// <summary>A shield hides the hand that holds it.</summary>
    public virtual bool ItemHidesHand => false;

    /// <summary>From rarity 4 on, everything held is a little larger.</summary>
    public void Paint(Action thing)
    {
        float size = 1 + Math.Max(0, Rarity - 3) * .06f;
        Ink.At(0, 0, 0, size, size, thing);
    }

    protected Tones Steel => Rarity switch
    {
        >= 5 => Materials.Silver.Mix(Element.Light, .25f).Mix(SKColors.White, .4f),
        1 => "#B9C0CF",
        _ => "#DDE5F3",
    };

    protected void Rod(float top, float bottom, float width, Tones tones) =>
        Ink.Band(new Curve(new(0, top), new(0, bottom)), tones, width);

    /// <summary>From rarity 4 on, the tip or blade shines.</summary>
    protected void Shine(float x, float y, float radius)
    {
        if (Rarity >= 4)
        {
            Ink.Glow(x, y, radius, Element.Light, .55f);
        }
    }

    protected void Edge(string line) => Ink.Crease(line, 3, SKColors.White.Fade(.9f));

    protected void GemFrom(int rarity, float x, float y, float radius)
    {
        if (Rarity >= rarity)
        {
            Gem(x, y, radius);
        }
    }

    protected void SignFrom(int rarity, float x, float y, float radius)
    {
        if (Rarity >= rarity)
        {
            Sign(x, y, radius, Metal);
        }
    }

    protected void Ribbon(string line) => Ink.Strip(line, Accent, 3, 6, 5);
}
