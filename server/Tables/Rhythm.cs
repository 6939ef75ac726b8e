namespace Lanterns.Server;

/// <summary>What comes and goes by itself: it is on for some hours, again and again.</summary>
internal sealed record Rhythm
{
    /// <summary>From beginning to beginning, in hours.</summary>
    public int Every { get; init; } = 24;

    public int For { get; init; } = 24;

    /// <summary>Shifts it by this many hours; without that it begins on Thursdays, as the server's calendar does.</summary>
    public int From { get; init; }

    /// <summary>When it began and when it ends; null while it is off.</summary>
    public (DateTime Start, DateTime End)? At(DateTimeOffset now) => Next(now) is var next && next.Start <= now.UtcDateTime ? next : null;

    /// <summary>The time that is on then, or the first one after it.</summary>
    public (DateTime Start, DateTime End) Next(DateTimeOffset time)
    {
        DateTime first = DateTime.UnixEpoch.AddHours(From);
        double rounds = Math.Floor((time.UtcDateTime - first).TotalHours / Every);
        DateTime start = first.AddHours(rounds * Every);
        start = time.UtcDateTime < start.AddHours(For) ? start : start.AddHours(Every);
        return (start, start.AddHours(For));
    }
}
