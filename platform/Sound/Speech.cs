namespace Lanterns.Platform;

/// <summary>While somebody speaks, music steps back a little.</summary>
public sealed class Speech
{
    /// <summary>Three decibels lower.</summary>
    private const float Lower = 0.708f;

    private const float ReturnSeconds = 0.4f;

    private double end = -ReturnSeconds;

    /// <summary>The share of its volume that music has now.</summary>
    public float MusicShare =>
        float.Lerp(Lower, 1, (float)Math.Clamp((Game.Current.Clock.RealTime - end) / ReturnSeconds, 0, 1));

    public void Begin(float seconds) => end = Math.Max(end, Game.Current.Clock.RealTime + seconds);

    public void End() => end = Math.Min(end, Game.Current.Clock.RealTime);
}
