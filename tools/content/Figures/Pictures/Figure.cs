namespace Lanterns.Content.Figures;

/// <summary>Somebody the game shows, person or creature, with all that their pictures need.</summary>
public abstract class Figure
{
    public abstract Element Element { get; }

    public abstract int Rarity { get; }

    /// <summary>The sign that returns around them.</summary>
    public abstract Motif Motif { get; }

    public abstract Dice Dice { get; }

    /// <summary>The large picture: 1024 pixels high, as wide as it must be, with nothing behind.</summary>
    public abstract SKImage Full(Mood mood = Mood.Own);

    /// <summary>The face for an icon of 192 x 192.</summary>
    public abstract void PaintIcon(SKCanvas canvas);

    /// <summary>The face for a strip 240 high; its middle lies on 0,0.</summary>
    public abstract void PaintRushing(SKCanvas canvas);

    /// <summary>The figure in battle, painted with this ink.</summary>
    public abstract IActor Actor(Ink ink);

    public abstract float Pen { get; }

    /// <summary>How many units of the screen one of the drawing is in battle.</summary>
    public abstract float SizeInBattle { get; }

    /// <summary>The party looks to the right, its enemies to the left.</summary>
    public abstract bool IsEnemy { get; }
}
