namespace Lanterns.Content.Figures;

/// <summary>
/// The sun stands at the upper left of the screen, whichever way a part is turned. While it is held, it stays at the upper left
/// of what the canvas was then: turned round as a whole, the picture is lit as it should be.
/// </summary>
public sealed class Sun
{
    private static readonly Vector2 OnScreen = new(-.58f, -.81f);
    private SKMatrix held = SKMatrix.Identity;

    public void Hold(SKMatrix canvas) => held = canvas;

    public void Release() => held = SKMatrix.Identity;

    /// <summary>The direction of the sun in the axes of the canvas.</summary>
    public Vector2 Direction(SKMatrix canvas)
    {
        SKMatrix turn = Since(canvas);
        float size = turn.ScaleX * turn.ScaleY - turn.SkewX * turn.SkewY;
        var sun = new Vector2(
            (turn.ScaleY * OnScreen.X - turn.SkewX * OnScreen.Y) / size,
            (turn.ScaleX * OnScreen.Y - turn.SkewY * OnScreen.X) / size);
        return Vector2.Normalize(sun);
    }

    public float Facing(SKMatrix canvas)
    {
        SKMatrix turn = Since(canvas);
        return MathF.Sign(turn.ScaleX * turn.ScaleY - turn.SkewX * turn.SkewY);
    }

    private SKMatrix Since(SKMatrix canvas) => held.Invert().PreConcat(canvas);
}
