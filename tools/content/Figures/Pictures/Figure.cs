namespace Lanterns.Content.Figures;

/// <summary>A person or creature of the game, with everything that their pictures need.</summary>
public abstract class Figure
{
    public abstract Element Element { get; }

    public abstract int Rarity { get; }

    /// <summary>The sign that appears around them.</summary>
    public abstract Motif Motif { get; }

    public abstract Dice Dice { get; }

    /// <summary>The large picture: 1024 pixels high, as wide as necessary, without a background.</summary>
    public abstract SKImage Full(Mood mood = Mood.Own);

    /// <summary>The face for an icon of 192 x 192.</summary>
    public abstract void PaintIcon(SKCanvas canvas);

    /// <summary>The face for a cut-in, 240 high. Its middle is at 0,0.</summary>
    public abstract void PaintRushing(SKCanvas canvas);

    /// <summary>The figure in battle, painted with this ink.</summary>
    public abstract IActor Actor(Ink ink);

    public abstract float Pen { get; }

    /// <summary>The scale from the drawing to units of the screen in battle.</summary>
    public abstract float SizeInBattle { get; }

    /// <summary>The party looks to the right, its enemies to the left.</summary>
    public abstract bool IsEnemy { get; }
}
