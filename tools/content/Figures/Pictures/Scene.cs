namespace Lanterns.Content.Figures;

/// <summary>A place behind a person, 768 x 1024: a few flat layers, calm behind the face, and small things in the air.</summary>
public abstract class Scene(Ink ink, Air air, Dice dice)
{
    public const float Width = 768, Height = 1024;

    protected Ink Ink { get; } = ink;

    protected Air Air { get; } = air;

    protected Dice Dice { get; } = dice;

    protected static SKColor White => SKColors.White;

    public abstract void Paint();

    /// <summary>Strews small things over the upper part of the picture.</summary>
    protected void Scatter(int count, float lowest, float smallest, float largest, Action<int, Vector2, float> draw)
    {
        for (int i = 0; i < count; i++)
        {
            var at = new Vector2(Dice.Between($"x{i}", 0, Width), Dice.Between($"y{i}", 30, lowest));
            draw(i, at, Dice.Between($"size{i}", smallest, largest));
        }
    }

    /// <summary>Fills from a skyline down to the lower edge.</summary>
    protected void Ground(IEnumerable<Knot> skyline, SKColor colour) =>
        Ink.Flat(Shape.Closed([new(-60, Height + 80, true), .. skyline, new(Width + 60, Height + 80, true)]), colour);
}
