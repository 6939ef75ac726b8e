namespace Lanterns.App;

/// <summary>The area of a number that grows while it rises.</summary>
/// <param name="End">the final area</param>
/// <param name="Way">how far it rises, in units</param>
internal readonly record struct Rising(Patch End, float Way)
{
    /// <summary>How much of its way is done after this many seconds, from 0 to 1.</summary>
    public static float Done(float seconds) => MathF.Sin(Math.Min(seconds / KZ_HitNumber.SCALE_TIME, 1) * MathF.PI / 2);

    public Patch At(float seconds)
    {
        float done = Way == 0 ? 1 : Done(seconds);
        return new(End.Middle - new Vector2(0, Way * (1 - done)), End.Half * done);
    }
}
