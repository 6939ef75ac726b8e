namespace Lanterns.App;

/// <summary>Lets the daily missions begin again when their time has come.</summary>
public static class KZ_AchievementDailyStateClass
{
    private static KZ_AchievementsTable Table => KZ_AchievementsTable.Instance;

    /// <summary>The week is over, or nobody has told which missions were drawn.</summary>
    private static bool IsDue =>
        ServerTime.Now > KZ_GlobalData.dateTimeZero.AddSeconds(Table.DailyEndTime)
        || (Table.DailyList is [] or [0] && Table.achEvent.Exists(static define => define.random));

    /// <summary>Run it before the deeds of an event are counted.</summary>
    public static IEnumerator CheckNResetDaily()
    {
        if (!KZ_GlobalData.Instance.dailyAchievementEnabled || !IsDue)
        {
            yield break;
        }
        KZ_Log.Log("## Reset Daily Achievement");
        yield return Step<KZ_ClientResetDailyAchievement>(
            static request => request.Execute(), "## Reset Daily Achievemnt update fail!").Run();
        yield return Step<KZ_ClientGetAchievementDailyList>(
            static request => request.Execute(), "## Get Daily Achievemnt update fail!").Run();
    }

    private static Ask<T> Step<T>(Action<T> send, string failure)
        where T : KZ_Client, new() => new(send)
        {
            IsStep = true,
            IsMust = true,
            Refused = request => KZ_AchievementState.Complain(request, failure),
        };
}
