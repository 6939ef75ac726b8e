using System.Globalization;

namespace Lanterns.Desktop.Services;

/// <summary>Keeps the reminders in a file. On Linux with systemd they are also shown, each once.</summary>
internal sealed class SystemReminders(Folder folder, Log log) : INotifications
{
    private const string File = "notifications.json", Unit = "lanterns-aloft-reminder-";

    private readonly SortedDictionary<int, Reminder> all = [];

    /// <summary>The last command to the system. They run in the background, one after another.</summary>
    private Task last = Task.CompletedTask;

    public void Schedule(Reminder reminder)
    {
        all[reminder.Id] = reminder;
        Save();
        string time = reminder.Time.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
        Then("systemd-run", "--user", "--collect", "--unit=" + Unit + reminder.Id, "--on-calendar=" + time,
            "notify-send", NamePlate.NameOf(Platform.Game.Current), reminder.Text);
    }

    public void CancelAll()
    {
        all.Clear();
        Save();
        Then("systemctl", "--user", "stop", Unit + "*.timer");
    }

    private void Then(string program, params string[] arguments)
    {
        if (OperatingSystem.IsLinux())
        {
            last = last.ContinueWith(_ => SystemProgram.Run(program, arguments, waits: true), TaskScheduler.Default);
        }
    }

    private void Save()
    {
        try
        {
            folder.Write(File, JsonWriter.Write(WriteAll, forPeople: true));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            log.Error($"{File}: {error.Message}");
        }
    }

    private void WriteAll(JsonWriter file) => file.Array("reminders", all.Values, static (list, reminder) => list.Item(item => item
        .Add("id", reminder.Id)
        .Add("time", reminder.Time.ToString("s", CultureInfo.InvariantCulture))
        .Add("repeatSeconds", (long)reminder.Repeat.TotalSeconds)
        .Add("text", reminder.Text)));
}
