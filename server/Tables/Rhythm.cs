namespace Lanterns.Server;

/// <summary>A schedule that repeats: on for some hours, off for the rest.</summary>
internal sealed record Rhythm
{
    /// <summary>The hours from one start to the next.</summary>
    public int Every { get; init; } = 24;

    /// <summary>The hours for which it is on.</summary>
    public int For { get; init; } = 24;

    /// <summary>Shifts it by this many hours. Without that, weekly ones start on Thursday, as 1970 did.</summary>
    public int From { get; init; }

    /// <summary>The current start and end; null while it is off.</summary>
    public (DateTime Start, DateTime End)? At(DateTimeOffset now) => Next(now) is var next && next.Start <= now.UtcDateTime ? next : null;

    /// <summary>The start and end that contain this time, or the next ones.</summary>
    public (DateTime Start, DateTime End) Next(DateTimeOffset time)
    {
        DateTime first = DateTime.UnixEpoch.AddHours(From);
        double rounds = Math.Floor((time.UtcDateTime - first).TotalHours / Every);
        DateTime start = first.AddHours(rounds * Every);
        start = time.UtcDateTime < start.AddHours(For) ? start : start.AddHours(Every);
        return (start, start.AddHours(For));
    }
}
