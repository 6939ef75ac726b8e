using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>Quests that the charts of the routes ask for, and that were never won.</summary>
internal sealed class Detours(Player player) : QuestRoom(player)
{
    public override int Turn => 140;

    protected override IEnumerable<KZ_QuestInfo> Wishes => Chart.Quests(Data,
        (task, quest) => task.type == KZ_AchievementType.QUEST_LIST && task.cdID.Contains(quest.ID) && !Data.CheckQuestClear(quest.ID));
}
