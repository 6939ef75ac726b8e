namespace Lanterns.App;

/// <summary>Reminds the player to come back. Each start moves the reminders on.</summary>
public sealed class KZ_PushMsgManager : Lasting<KZ_PushMsgManager>
{
    public const int RepeatingNotificationId = 3, RepeatingNotificationId2 = 5, RepeatingNotificationId4 = 6,
        RepeatingNotificationId7 = 7, RepeatingNotificationId30 = 8;

    private const int Soon = 981, AfterAWeek = 982, AfterAMonth = 983;

    private bool initOK;

    /// <summary>Only the first call since the start does something.</summary>
    public void Initialize()
    {
        if (!initOK)
        {
            initOK = true;
            SetNotificationsEnabled(KZ_GlobalData.Instance.pushNotificationEnabled);
        }
    }

    public void SetNotificationsEnabled(bool enabled)
    {
        CancelAll();
        if (enabled)
        {
            CreateScheduledNotifications();
        }
    }

    public void CancelAll() => Game.Notifications.CancelAll();

    public void CreateScheduledNotifications()
    {
        DateTime today = Game.Clock.Now.Date, noon = today.AddHours(12), evening = today.AddHours(18);
        Add(RepeatingNotificationId, evening.AddDays(1), 0, Soon);
        Add(RepeatingNotificationId2, evening.AddDays(2), 0, Soon);
        Add(RepeatingNotificationId4, evening.AddDays(4), 0, Soon);
        Add(RepeatingNotificationId7, noon.AddDays(7), 7, AfterAWeek);
        Add(RepeatingNotificationId30, evening.AddDays(30), 14, AfterAMonth);
    }

    private void Add(int id, DateTime time, int repeatDays, int text) =>
        Game.Notifications.Schedule(new(id, time, TimeSpan.FromDays(repeatDays), ST.sys(text)));
}
