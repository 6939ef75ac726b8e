namespace Lanterns.Logic;

/// <summary>
/// Works out which achievements a deed advances, and to what count. It changes nothing: what it returns is for the server, whose
/// answer counts. Until the player's progress is known, nothing advances.
/// </summary>
public static class KZ_AchievementsCheck
{
    private static KZ_AchievementsTable Table => KZ_AchievementsTable.Instance;

    private static IEnumerable<List<KZ_AchievementDefine>> Lists => Table.downLoadState ? Table.Lists : [];

    /// <summary>It was done once more, or so many times.</summary>
    public static List<KZ_AchievementDefine> getUpdateByAdd(int group, int type, int add = 1) =>
        [.. Open(group, type).Select(define => Advanced(define, define.curCount + (long)add))];

    /// <inheritdoc cref="getUpdateByAdd(int, int, int)"/>
    /// <param name="id">what it was done with: a quest, an enemy, ...</param>
    public static List<KZ_AchievementDefine> getUpdateByAdd(int group, int type, int id, int add) =>
        [.. Open(group, type).Where(define => define.cdID.Contains(id))
            .Select(define => Advanced(define, define.curCount + (long)add))];

    /// <summary>Several things at once, by their ids, and how many of each.</summary>
    public static List<KZ_AchievementDefine> getUpdateByCdID(int group, int type, IReadOnlyDictionary<int, int> id) =>
        [.. id.Keys.SelectMany(one => Open(group, type).Where(define => define.cdID.Contains(one))).Distinct().Select(define =>
            Advanced(define, define.cdID.Distinct().Sum(one => (long)id.GetValueOrDefault(one)) + define.curCount))];

    /// <summary>There are so many now.</summary>
    public static List<KZ_AchievementDefine> getUpdate(int group, int type, int curCount) =>
        [.. Counted(group, type, curCount).Select(define => Advanced(define, curCount))];

    /// <inheritdoc cref="getUpdate(int, int, int)"/>
    /// <param name="id">whose or which number it is</param>
    public static List<KZ_AchievementDefine> getUpdate(int group, int type, int id, int curCount) =>
        [.. Counted(group, type, curCount).Where(define => define.cdID.Contains(id))
            .Select(define => Advanced(define, curCount))];

    /// <summary>Counts the cleared quests of those that ask for certain ones.</summary>
    public static List<KZ_AchievementDefine> getUpdateQuestComplete() =>
        [.. from list in Lists
            from define in list
            where define.type == KZ_AchievementType.QUEST_LIST && !define.IsFinished && IsFree(define, list)
            let cleared = define.cdID.Count(KZ_GlobalData.Instance.CheckQuestClear)
            where define.curCount < cleared
            select Advanced(define, cleared)];

    /// <summary>Looks how high those have grown whom an achievement names. It asks the characters alone, so it always works.</summary>
    public static List<KZ_AchievementDefine> getUpdateAllCharLevel()
    {
        Dictionary<int, int> levels = KZ_GlobalData.Instance.charData.GroupBy(static one => one.ID)
            .ToDictionary(static same => same.Key, static same => same.Max(static one => one.level));
        int type = KZ_AchievementType.CHAR_LEVEL;
        return
        [
            .. from define in Open(Table.normal, type, isTimed: false)
                .Concat(Open(Table.achEvent, type, isTimed: true)).Concat(Open(Table.CharLimit, type, isTimed: true))
               where HasNames(define)
               let level = define.cdID.Max(id => levels.GetValueOrDefault(id))
               where define.IsReached || define.curCount < level
               select Advanced(define, level),
        ];
    }

    /// <summary>
    /// Counts what was reached of the achievements that another one asks for. One that asks for such a one in turn advances only
    /// after the server has answered: call it, and send, twice.
    /// </summary>
    public static List<KZ_AchievementDefine> getAllUpdateComplete() =>
        [.. from list in Lists
            from define in list
            where define.type == KZ_AchievementType.COMPLETE && !define.IsFinished
            let reached = define.cdID.Count(id =>
                list.Find(other => other.id == id) is { IsReached: true } part && IsWithin(part, define))
            where reached > define.curCount
            select Advanced(define, reached)];

    /// <returns>none when it isn't reached</returns>
    public static KZ_AchievementDefine? GetComplete(int id, int ver) =>
        Table.Lists.SelectMany(static list => list)
            .FirstOrDefault(define => define.id == id && define.version == ver && define.IsReached);

    /// <summary>A reward waits.</summary>
    public static bool checkComplete() =>
        Table.Lists.Any(static list => list.Exists(static define => define.IsReached && !define.gain));

    /// <summary>What has to come before it was reached.</summary>
    public static bool Depend(KZ_AchievementDefine def, int group = KZ_AchievementType.GROUP_N) =>
        IsFree(def, Table.ListOf(group));

    private static IEnumerable<KZ_AchievementDefine> Open(int group, int type) =>
        Table.downLoadState ? Open(Table.ListOf(group), type, group == KZ_AchievementType.GROUP_E) : [];

    private static IEnumerable<KZ_AchievementDefine> Open(List<KZ_AchievementDefine> list, int type, bool isTimed) =>
        Offered(list, type, isTimed).Where(static define => !define.IsFinished);

    /// <summary>Those whose count isn't as high yet, and those that are reached but not stamped.</summary>
    private static IEnumerable<KZ_AchievementDefine> Counted(int group, int type, int count) =>
        Open(group, type).Where(define => define.IsReached || define.curCount < count);

    /// <param name="isTimed">only those whose time it is</param>
    private static IEnumerable<KZ_AchievementDefine> Offered(List<KZ_AchievementDefine> list, int type, bool isTimed)
    {
        DateTime now = ServerTime.Now;
        return list.Where(define => define.type == type && IsFree(define, list) && (!isTimed || IsOn(define, now)));
    }

    private static bool IsFree(KZ_AchievementDefine define, List<KZ_AchievementDefine> list) =>
        define.depend < 1 || list.Exists(other => other.id == define.depend && other.IsReached);

    private static bool IsOn(KZ_AchievementDefine define, DateTime now) =>
        (define.week is -1 or 7 || define.week == (int)now.DayOfWeek)
        && (!define.random || Table.DailyList.Contains(define.id))
        && define.start <= now && now <= define.end;

    /// <summary>What is offered each week counts whenever the others were.</summary>
    private static bool IsWithin(KZ_AchievementDefine part, KZ_AchievementDefine whole) =>
        whole.week >= 0 || (part.start >= whole.start && part.end <= whole.end);

    private static bool HasNames(KZ_AchievementDefine define)
    {
        if (define.cdID.Count == 0)
        {
            KZ_Log.Error("error - getUpdateAllCharLevel - cdID empty " + define.id);
        }
        return define.cdID.Count > 0;
    }

    private static KZ_AchievementDefine Advanced(KZ_AchievementDefine define, long count) => new()
    {
        id = define.id,
        version = define.version,
        curCount = (int)Math.Min(Math.Max(0, count), define.cdCount),
        week = define.week,
        bingo = define.bingo,
    };
}
