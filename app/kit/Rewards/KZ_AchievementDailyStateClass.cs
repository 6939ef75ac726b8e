namespace Lanterns.App;

/// <summary>Asks the server for new daily missions when the old ones have expired.</summary>
public static class KZ_AchievementDailyStateClass
{
    private static KZ_AchievementsTable Table => KZ_AchievementsTable.Instance;

    /// <summary>The missions have expired, or it isn't known which were drawn.</summary>
    private static bool IsDue =>
        ServerTime.Now > KZ_GlobalData.dateTimeZero.AddSeconds(Table.DailyEndTime)
        || (Table.DailyList is [] or [0] && Table.achEvent.Exists(static define => define.random));

    /// <summary>Call it before counting progress, which may belong to the new missions.</summary>
    /// <param name="givenUp">runs when the player gives up waiting; if null, they can't</param>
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
