namespace Lanterns.Logic;

/// <summary>
/// Points that come back with time, up to a limit: stamina and energy. A clock that is set back takes none of them away.
/// </summary>
public sealed class RecoveringValue
{
    private float stored;
    private float seen;
    private DateTime seenTime;

    /// <summary>When it was last written.</summary>
    public DateTime UpdateTime { get; private set; }

    public void Set(float value)
    {
        stored = seen = value;
        UpdateTime = seenTime = Game.Current.Clock.UtcNow;
    }

    /// <param name="seconds">how long one point takes</param>
    public float Get(int limit, int seconds)
    {
        DateTime now = Game.Current.Clock.UtcNow;
        if (now < seenTime)
        {
            // It goes on from what the player last saw.
            Set(seen);
        }
        seenTime = now;
        seen = stored >= limit || seconds < 1
            ? stored
            : Math.Min(stored + (float)(now - UpdateTime).TotalSeconds / seconds, limit);
        return seen;
    }
}
