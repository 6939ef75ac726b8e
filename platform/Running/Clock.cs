namespace Lanterns.Platform;

/// <summary>
/// The only source of time. The date can be set, so that a test or a tour can take place on any day; it moves on with
/// the frames, however fast they come.
/// </summary>
public sealed class Clock
{
    private readonly TimeZoneInfo zone;
    private readonly HeldValue<float> scale = new(1);
    private DateTimeOffset start;

    /// <param name="start">the date at which the game starts; by default the device's</param>
    /// <param name="zone">the device's time zone</param>
    public Clock(DateTimeOffset? start = null, TimeZoneInfo? zone = null)
    {
        this.zone = zone ?? TimeZoneInfo.Local;
        this.start = start ?? TimeProvider.System.GetUtcNow();
    }

    /// <summary>Seconds of game time since the start.</summary>
    public double Time { get; private set; }

    /// <summary>Seconds of real time since the start.</summary>
    public double RealTime { get; private set; }

    /// <summary>Game time that this frame takes.</summary>
    public float Delta { get; private set; }

    /// <summary>Real time since the last frame. After a hang it is longer than <see cref="Delta"/>.</summary>
    public float RealDelta { get; private set; }

    public int Frame { get; private set; }

    /// <summary>
    /// How fast game time runs; 0 stands still. What is set here counts unless <see cref="Run"/> has set another speed.
    /// </summary>
    public float Scale { get => scale.Value; set => scale.Usual = value; }

    /// <summary>
    /// Seconds by the device's own clock, which also moves within a frame: only for measuring how long work takes.
    /// </summary>
    public static double Watch => TimeProvider.System.GetTimestamp() / (double)TimeProvider.System.TimestampFrequency;

    /// <summary>The device's date.</summary>
    public DateTime UtcNow => (start + TimeSpan.FromSeconds(RealTime)).UtcDateTime;

    /// <summary>The device's date in its own time zone.</summary>
    public DateTime Now => TimeZoneInfo.ConvertTimeFromUtc(UtcNow, zone);

    /// <summary>Sets the device's date.</summary>
    public void SetNow(DateTime local) =>
        start = new DateTimeOffset(local, zone.GetUtcOffset(local)) - TimeSpan.FromSeconds(RealTime);

    /// <summary>Lets game time run at another speed until the hold ends.</summary>
    public Hold Run(object owner, float scale) => this.scale.Set(owner, scale);

    internal void Advance(float frame, double passed)
    {
        Frame++;
        RealDelta = (float)passed;
        Delta = frame * Scale;
        Time += Delta;
        RealTime += passed;
    }
}
