using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>The tasks of the open routes. Players prefer the line with the best reward for the remaining effort.</summary>
internal static class RouteTasks
{
    /// <summary>The value of a lantern's ticket in stones.</summary>
    private const int Ticket = 5;

    /// <summary>Rows, columns, diagonals, and whole charts.</summary>
    public static IEnumerable<KZ_AchievementDefine> Lines => Feats.Where(static one =>
        one is { bingo: true, type: KZ_AchievementType.COMPLETE } && KZ_AchievementsCheck.Depend(one));

    /// <summary>The remaining tasks, those of the best line first.</summary>
    public static IEnumerable<KZ_AchievementDefine> Tasks => Lines.Where(static line => !line.IsReached)
        .OrderByDescending(static line => Worth(line) / TasksOf(line).Sum(static task => 1 - ((float)task.curCount / task.cdCount)))
        .SelectMany(TasksOf).Distinct();

    /// <summary>The quests that advance a task, the cheapest first.</summary>
    public static IEnumerable<KZ_QuestInfo> Quests(KZ_GlobalData player, Func<KZ_AchievementDefine, KZ_QuestInfo, bool> advances) =>
        !player.TicTacToeEnabled ? [] : Tasks.SelectMany(task => KZ_QuestInfoTable.Instance.questMap.Values.Concat(player.eventList)
            .Where(quest => player.IsPlayable(quest) && advances(task, quest)).OrderBy(static quest => quest.StaminaNow));

    private static List<KZ_AchievementDefine> Feats => KZ_AchievementsTable.Instance.normal;

    private static IEnumerable<KZ_AchievementDefine> TasksOf(KZ_AchievementDefine line) =>
        Feats.Where(one => line.cdID.Contains(one.id) && !one.IsReached);

    private static float Worth(KZ_AchievementDefine line) => line.gift.type == KZ_LoginGiftType.MAGIC_STONE ? line.gift.number : Ticket;
}
