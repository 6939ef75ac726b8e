namespace Lanterns.App;

/// <summary>Shows how long an event still lasts, when it begins, or that it is over.</summary>
public sealed class FeastTime : Component
{
    [Child("Left")] private readonly Countdown left = null!;
    [Child("Begins")] private readonly Node begins = null!;
    [Child("Over")] private readonly Node over = null!;

    private DateTime start, end;

    public void Show<T>(EventTable<T> table)
        where T : EventTable<T>, new()
    {
        (start, end) = (ServerTime.Read(table.startTime), ServerTime.Read(table.endTime));
        left.Ended = Follow;
        Follow();
    }

    private void Follow()
    {
        DateTime now = ServerTime.Now;
        begins.Active = now < start;
        over.Active = now >= end;
        left.Node.Active = now < end;
        if (now < end)
        {
            left.Until(now < start ? start : end);
        }
    }
}
