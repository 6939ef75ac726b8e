namespace Lanterns.App;

/// <summary>
/// Reports the player's progress to the server, and shows the player what they have achieved. In a screen's task:
/// <code>
/// var state = new KZ_AchievementState();
/// yield return state.Report(group => KZ_AchievementsCheck.getUpdateByAdd(group, KZ_AchievementType.SELL_CHAR, count));
/// state.Show();
/// </code>
/// </summary>
public sealed class KZ_AchievementState
{
    /// <summary>After this many unreadable answers, the game goes on without the report.</summary>
    private const int MostUnreadable = 3;

    private static readonly int[] Groups =
        [KZ_AchievementType.GROUP_N, KZ_AchievementType.GROUP_T, KZ_AchievementType.GROUP_E];

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Totals can be sent again later, so the player may give up waiting for them. Then nothing more is sent.</summary>
    private bool mayGiveUp, isGivenUp;

    /// <summary>What was achieved so far: each title, with its description in a second line.</summary>
    public List<string> completeMsg { get; } = [];

    /// <summary>Sends the progress that the player's actions have brought in all groups, in one request.</summary>
    public IEnumerator Report(params Func<int, List<KZ_AchievementDefine>>[] deeds)
    {
        if (!Data.achievementEnabled)
        {
            yield break;
        }
        yield return KZ_AchievementDailyStateClass.CheckNResetDaily();
        yield return SetAchievement([.. deeds.SelectMany(static deed => Groups.SelectMany(deed))]);
    }

    /// <summary>Sends the progress of achievements that count others, in two rounds: some count each other.</summary>
    public IEnumerator ReportComplete()
    {
        for (int i = 0; i < 2 && Data.achievementEnabled; i++)
        {
            yield return SetAchievement(KZ_AchievementsCheck.getAllUpdateComplete());
        }
    }

    /// <summary>Sends a new total, such as the number of characters ever owned.</summary>
    public IEnumerator ReportTotal(int type, int count)
    {
        mayGiveUp = true;
        if (Data.achievementEnabled)
        {
            yield return SetAchievement(KZ_AchievementsCheck.getUpdate(KZ_AchievementType.GROUP_N, type, count));
        }
    }

    /// <summary>Sends all totals, so that a list of achievements is up to date when it opens.</summary>
    public IEnumerator Recount()
    {
        const int Normal = KZ_AchievementType.GROUP_N;
        mayGiveUp = true;
        yield return KZ_AchievementDailyStateClass.CheckNResetDaily(GiveUp);
        yield return SetAchievement(
        [
            .. KZ_AchievementsCheck.getUpdate(Normal, KZ_AchievementType.LOGIN, Data.playerData.achievementLoginCount),
            .. KZ_AchievementsCheck.getUpdate(Normal, KZ_AchievementType.LEVEL, Data.playerData.playerRank),
            .. KZ_AchievementsCheck.getUpdate(Normal, KZ_AchievementType.CHAR, Data.CharGainTotal()),
            .. KZ_AchievementsCheck.getUpdate(Normal, KZ_AchievementType.FRIEND, Data.friendData.Count),
        ]);
        // Reaching one step of a chain opens the next, which may be reached already.
        HashSet<(int, int)> told = [];
        List<KZ_AchievementDefine> news;
        do
        {
            news = [.. KZ_AchievementsCheck.getUpdateQuestComplete(), .. KZ_AchievementsCheck.getUpdateAllCharLevel()];
            news.RemoveAll(one => !told.Add((one.id, one.curCount)));
            yield return SetAchievement(news);
        }
        while (news.Count > 0);
        yield return ReportComplete();
    }

    /// <summary>Sends progress, except that of features that are switched off.</summary>
    public IEnumerator SetAchievement(List<KZ_AchievementDefine> list)
    {
        KZ_AchievementDefine[] news = [.. list.Where(static one =>
            (one.week == -1 || Data.dailyAchievementEnabled) && (!one.bingo || Data.TicTacToeEnabled))];
        if (news.Length == 0 || isGivenUp)
        {
            yield break;
        }
        var ask = new Ask<KZ_ClientSetAchievement>(request => request.Execute(news))
        {
            IsMust = !mayGiveUp,
            Cancelled = GiveUp,
            MostUnreadable = MostUnreadable,
            Refused = static request => Complain(request, "## Achievemnt update fail!"),
        };
        yield return ask.Run();
        completeMsg.AddRange((ask.Reply?.achievementList ?? []).Where(static one => one.IsReached)
            .Select(static one => $"{one.subject}\n{one.text}".Trim()).Where(static title => title.Length > 0));
    }

    /// <summary>Opens the list of what was achieved, if there is anything.</summary>
    public void Show()
    {
        if (completeMsg.Count > 0)
        {
            KZ_AchievementResultClass.Show(completeMsg);
        }
    }

    /// <summary>Shows a short message only, since the game goes on without the report.</summary>
    internal static void Complain(KZ_Client request, string failure)
    {
        KZ_Log.Error($"ERROR: {request.GetType().Name}: promptMsg: {request.promptMsg}");
        KZ_MessageClass.Show(request.promptMsg.Length > 0 ? request.promptMsg : failure);
    }

    private void GiveUp() => isGivenUp = true;
}
