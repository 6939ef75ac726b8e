namespace Lanterns.Logic;

/// <summary>Which achievements the player sees in each list: what waits to be taken comes first.</summary>
public static class AchievementPages
{
    /// <summary>A reward can still be taken this many days after its event.</summary>
    public const int TIMEOUT_DAY = 60;

    private static KZ_AchievementsTable Table => KZ_AchievementsTable.Instance;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>A reward can be taken in one of the lists.</summary>
    public static bool HasReward => new[]
    {
        KZ_AchievementType.GROUP_N, KZ_AchievementType.GROUP_T, KZ_AchievementType.GROUP_E,
    }.Any(static group => UnderWay(group).FirstOrDefault() is { IsReached: true });

    /// <summary>Those whose reward was taken.</summary>
    public static List<KZ_AchievementDefine> Achieved(int group) =>
        [.. Table.ListOf(group).Where(define => define is { hide: false, gain: true }
            && (group != KZ_AchievementType.GROUP_E || IsToday(define)))];

    /// <summary>Those that are still to be done, or to be taken.</summary>
    public static List<KZ_AchievementDefine> UnderWay(int group)
    {
        IEnumerable<KZ_AchievementDefine> shown = group switch
        {
            KZ_AchievementType.GROUP_E => Table.achEvent.Where(IsOn),
            KZ_AchievementType.GROUP_T => Table.CharLimit.Where(static define => IsSeen(define) && !define.gain
                && KZ_AchievementsCheck.Depend(define, KZ_AchievementType.GROUP_T)),
            _ => StepByStep(),
        };
        return [.. shown.OrderBy(static define => define.IsReached ? 0 : 1)];
    }

    /// <summary>Of each kind the next step is shown, not those after it.</summary>
    private static IEnumerable<KZ_AchievementDefine> StepByStep()
    {
        List<int> heldBack = [];
        foreach (KZ_AchievementDefine define in Table.normal.Where(static define => IsSeen(define) && IsOfRoute(define)))
        {
            if (define.resetDisplay)
            {
                heldBack.Remove(define.type);
            }
            if ((!define.alwayDisplay && heldBack.Contains(define.type)) || define.gain || !KZ_AchievementsCheck.Depend(define))
            {
                continue;
            }
            yield return define;
            if (!define.IsReached && !define.alwayDisplay)
            {
                heldBack.Add(define.type);
            }
        }
    }

    /// <summary>Nobody can do it any more when its time is over, but what was done in time still pays for a while.</summary>
    private static bool IsOn(KZ_AchievementDefine define)
    {
        DateTime now = ServerTime.Now;
        return IsSeen(define) && IsOfRoute(define) && !define.gain
            && (define.week == -1 || Data.dailyAchievementEnabled) && IsToday(define)
            && KZ_AchievementsCheck.Depend(define, KZ_AchievementType.GROUP_E)
            && (!define.random || Table.DailyList.Contains(define.id))
            && (define.IsReached ? now.AddDays(-TIMEOUT_DAY) < define.end : define.start <= now && now <= define.end);
    }

    private static bool IsToday(KZ_AchievementDefine define) =>
        define.week is < 0 or > 6 || define.week == (int)ServerTime.Now.DayOfWeek;

    private static bool IsSeen(KZ_AchievementDefine define) => !define.hide && (!define.debug || Data.isDebug);

    private static bool IsOfRoute(KZ_AchievementDefine define) => !define.bingo || Data.TicTacToeEnabled;
}
