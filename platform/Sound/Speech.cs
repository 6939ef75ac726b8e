namespace Lanterns.Platform;

/// <summary>Turns the music down a little while somebody speaks.</summary>
public sealed class Speech
{
    /// <summary>Three decibels lower.</summary>
    private const float Lower = 0.708f;

    private const float ReturnSeconds = 0.4f;

    private double end = -ReturnSeconds;

    /// <summary>The factor for the music's volume now.</summary>
    public float MusicShare =>
        float.Lerp(Lower, 1, (float)Math.Clamp((Game.Current.Clock.RealTime - end) / ReturnSeconds, 0, 1));

    public void Begin(float seconds) => end = Math.Max(end, Game.Current.Clock.RealTime + seconds);

    public void End() => end = Math.Min(end, Game.Current.Clock.RealTime);
}
