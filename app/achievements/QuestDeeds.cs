namespace Lanterns.App;

/// <summary>Counts what was done in the quest for the player's achievements, and shows which of them that has reached.</summary>
internal sealed class QuestDeeds
{
    private const int Normal = KZ_AchievementType.GROUP_N;

    private readonly KZ_AchievementState state = new();

    /// <summary>Whoever helped was asked for friendship.</summary>
    public bool HasNewFriend { get; init; }

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static KZ_AchievementsTable Table => KZ_AchievementsTable.Instance;

    public IEnumerator Run()
    {
        if (!Data.achievementEnabled || KZ_QuestPrediction.Instance.ID == KZ_Define.TUTORIAL_QUEST_ENTRY)
        {
            yield break;
        }
        if (!Table.downLoadState || Data.IsClientDayChanged())
        {
            yield return Refresh();
        }
        yield return state.Report(Help, Add(KZ_AchievementType.DUNGOEN_MONEY, Data.addMoney));
        yield return state.SetAchievement(
        [
            .. HasNewFriend ? KZ_AchievementsCheck.getUpdateByAdd(Normal, KZ_AchievementType.FRIEND_ADD) : [],
            .. KZ_AchievementsCheck.getUpdate(Normal, KZ_AchievementType.LEVEL, Data.playerData.playerRank),
            .. KZ_AchievementsCheck.getUpdate(Normal, KZ_AchievementType.CHAR, Data.CharGainTotal()),
        ]);
        if (Data.isBattleWin)
        {
            yield return state.Report(
                Add(KZ_AchievementType.QUEST, 1), AddWith(KZ_AchievementType.QUEST_LIST_R, Data.SelectQuest));
        }
        yield return state.SetAchievement(KZ_AchievementsCheck.getUpdateQuestComplete());
        if (Data.isBattleWin && Data.FindQuest(Data.SelectQuest) is { } quest)
        {
            yield return state.Report(AddWith(KZ_AchievementType.QUEST_TYPE, quest.Type));
        }
        yield return ReportEnemies();
        yield return state.ReportComplete();
        state.Show();
        yield return KZ_AchievementResultClass.IsGone;
    }

    private static Func<int, List<KZ_AchievementDefine>> Add(int type, int count) =>
        group => KZ_AchievementsCheck.getUpdateByAdd(group, type, count);

    private static Func<int, List<KZ_AchievementDefine>> AddWith(int type, int id) =>
        group => KZ_AchievementsCheck.getUpdateByAdd(group, type, id, 1);

    private List<KZ_AchievementDefine> Help(int group) => Data.curAssist != null
        ? KZ_AchievementsCheck.getUpdateByAdd(
            group, Data.curAssist.friend ? KZ_AchievementType.ASSIST : KZ_AchievementType.ASSIST_ASTRANGER)
        : [];

    /// <summary>Today offers others than yesterday. Without an answer nothing is counted.</summary>
    private static IEnumerator Refresh()
    {
        Table.downLoadState = false;
        Table.Reload();
        yield return new Func<bool>(static () => Table.loaded);
        var ask = new Ask<KZ_ClientGetAllAchievement>(static request => request.Execute())
        {
            IsStep = true,
            StartsQuietly = true,
            Refused = static _ => KZ_Log.Error("SendClientGetAllAchievement Fail"),
        };
        yield return ask.Run();
        Table.downLoadState = ask.Reply != null;
    }

    /// <summary>Everybody who waited in the quest counts, even after a defeat.</summary>
    private IEnumerator ReportEnemies()
    {
        Dictionary<int, int> kinds = KZ_QuestPrediction.Instance.EnemyCounts;
        yield return state.Report(
            Add(KZ_AchievementType.KILL, kinds.Values.Sum()),
            group => KZ_AchievementsCheck.getUpdateByCdID(group, KZ_AchievementType.KILL_ID, kinds));
    }
}
