namespace Lanterns.Content.Figures;

/// <summary>
/// The direction of the light: always from the upper left of the screen, however a part is turned. After <see cref="Hold"/> it
/// stays at the upper left of that canvas instead, so that a picture that is mirrored later is still lit correctly.
/// </summary>
public sealed class Sun
{
    private static readonly Vector2 OnScreen = new(-.58f, -.81f);
    private SKMatrix held = SKMatrix.Identity;

    public void Hold(SKMatrix canvas) => held = canvas;

    public void Release() => held = SKMatrix.Identity;

    /// <summary>The direction of the sun in the coordinates of the canvas.</summary>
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
