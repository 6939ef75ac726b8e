using System.Globalization;

namespace Lanterns.Logic;

/// <summary>Tells in the log how long a stretch of work takes.</summary>
public sealed class KZ_Tracer
{
    private readonly string text;
    private readonly double startTime;
    private double takeTime;

    public KZ_Tracer(string text)
    {
        this.text = text;
        startTime = takeTime = Clock.Watch;
        KZ_Log.Warning($"[TRACE] {text} - ENTER");
    }

    /// <summary>A lap.</summary>
    public void TakeTime(string notes) => KZ_Log.Warning($"[TRACE] {text} - [{notes}] ({Lap()})");

    public void Exit() => KZ_Log.Warning($"[TRACE] {text} - EXIT ({Lap()}) Total ({Since(startTime)})");

    private static string Since(double time) =>
        (Clock.Watch - time).ToString("0.000", CultureInfo.InvariantCulture);

    private string Lap()
    {
        string lap = Since(takeTime);
        takeTime = Clock.Watch;
        return lap;
    }
}
