namespace Lanterns.Platform;

/// <summary>Reminders that the device shows by itself, even while the game isn't running.</summary>
public interface INotifications
{
    /// <summary>Replaces the one with the same number.</summary>
    void Schedule(Reminder reminder);

    void CancelAll();

    /// <summary>
    /// The push service and the id by which the game's server can reach this device; null when it can't. The id must be
    /// kept secret.
    /// </summary>
    (string Provider, string Id)? Registration => null;
}

/// <param name="Time">in the device's time</param>
/// <param name="Repeat">how long until it is shown again; zero for only once</param>
public sealed record Reminder(int Id, DateTime Time, TimeSpan Repeat, string Text);

/// <summary>For games without notifications: remembers them.</summary>
public sealed class NoNotifications : INotifications
{
    public SortedDictionary<int, Reminder> Scheduled { get; } = [];

    public (string Provider, string Id)? Registration { get; set; }

    public void Schedule(Reminder reminder) => Scheduled[reminder.Id] = reminder;

    public void CancelAll() => Scheduled.Clear();
}
