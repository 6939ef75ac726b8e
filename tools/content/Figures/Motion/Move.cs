namespace Lanterns.Content.Figures;

/// <summary>How a part is moved at one moment, relative to its parent.</summary>
public readonly record struct Move()
{
    public static readonly Move None = new();

    public float Turn { get; init; }

    public Vector2 Shift { get; init; }

    /// <summary>Slants hanging things backwards, in degrees. The pivot stays at its height.</summary>
    public float Lean { get; init; }

    public float Wide { get; init; } = 1;

    public float High { get; init; } = 1;

    public float Alpha { get; init; } = 1;

    public SKMatrix Around(Vector2 pivot) =>
        Shape.Placing(pivot.X + Shift.X, pivot.Y + Shift.Y, Turn, 1, 1)
            .PreConcat(SKMatrix.CreateSkew(MathF.Tan(Lean * MathF.PI / 180), 0))
            .PreConcat(SKMatrix.CreateScale(Wide, High))
            .PreConcat(SKMatrix.CreateTranslation(-pivot.X, -pivot.Y));
}
