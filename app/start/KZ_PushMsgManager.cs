namespace Lanterns.App;

/// <summary>Schedules notifications that remind the player to come back. Each start of the game postpones them.</summary>
public sealed class KZ_PushMsgManager : Lasting<KZ_PushMsgManager>
{
    public const int GOOGLE_PUSH = 1, IPHONE_PUSH = 2;

    public const int RepeatingNotificationId = 3, RepeatingNotificationId2 = 5, RepeatingNotificationId4 = 6,
        RepeatingNotificationId7 = 7, RepeatingNotificationId30 = 8;

    private const int Soon = 981, AfterAWeek = 982, AfterAMonth = 983;

    private bool initOK;

    /// <summary>Only the first call since the start has an effect.</summary>
    public void Initialize()
    {
        if (!initOK)
        {
            initOK = true;
            SetNotificationsEnabled(true);
            if (Game.Notifications.Registration is { } registration)
            {
                StartTask(SendClientRegisterToken(registration.Provider, registration.Id));
            }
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

    /// <summary>Tells the server how to reach this device.</summary>
    private static IEnumerator SendClientRegisterToken(string providerName, string registrationId) =>
        new Ask<KZ_ClientSetPushToken>(request => request.Execute(providerName, IPHONE_PUSH, registrationId))
        {
            StartsQuietly = true,
        }.Run();

    private void Add(int id, DateTime time, int repeatDays, int text) =>
        Game.Notifications.Schedule(new(id, time, TimeSpan.FromDays(repeatDays), ST.sys(text)));
}
