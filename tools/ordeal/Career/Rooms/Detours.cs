using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>Quests that bring the charts of the routes on.</summary>
internal sealed class Detours(Player player) : QuestRoom(player)
{
    public override int Turn => 140;

    protected override IEnumerable<KZ_QuestInfo> Wishes => !Data.TicTacToeEnabled ? [] : Chart.Tasks.SelectMany(task =>
        KZ_QuestInfoTable.Instance.questMap.Values.Concat(Data.eventList)
            .Where(quest => Data.IsPlayable(quest) && Advances(task, quest)).OrderBy(static quest => quest.StaminaNow));

    private bool Advances(KZ_AchievementDefine task, KZ_QuestInfo quest) => task.type switch
    {
        KZ_AchievementType.QUEST_LIST => task.cdID.Contains(quest.ID) && !Data.CheckQuestClear(quest.ID),
        KZ_AchievementType.QUEST_LIST_R => task.cdID.Contains(quest.ID),
        KZ_AchievementType.KILL_ID => Player.Battles.HasMet(task.cdID, quest),
        _ => false,
    };
}
