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
    /// <param name="givenUp">the player doesn't want to wait any longer; left out, they have to</param>
    public static IEnumerator CheckNResetDaily(Action? givenUp = null)
    {
        if (!KZ_GlobalData.Instance.dailyAchievementEnabled || !IsDue)
        {
            yield break;
        }
        KZ_Log.Log("## Reset Daily Achievement");
        Ask<KZ_ClientResetDailyAchievement> reset = Step<KZ_ClientResetDailyAchievement>(
            static request => request.Execute(), "## Reset Daily Achievemnt update fail!", givenUp);
        yield return reset.Run();
        if (reset.IsAnswered)
        {
            yield return Step<KZ_ClientGetAchievementDailyList>(
                static request => request.Execute(), "## Get Daily Achievemnt update fail!", givenUp).Run();
        }
    }

    private static Ask<T> Step<T>(Action<T> send, string failure, Action? givenUp)
        where T : KZ_Client, new() => new(send)
        {
            IsStep = true,
            IsMust = givenUp == null,
            Cancelled = givenUp,
            Refused = request => KZ_AchievementState.Complain(request, failure),
        };
}
