using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Quests that the routes ask for, if once or twice is enough.</summary>
internal sealed class Detours(Player player) : QuestActivity(player)
{
    private const int Few = 2;

    public override int Order => 140;

    protected override IEnumerable<KZ_QuestInfo> Wishes => RouteTasks.Quests(Data,
        (task, quest) => task.cdID.Contains(quest.ID) && task.type switch
        {
            KZ_AchievementType.QUEST_LIST => !Data.CheckQuestClear(quest.ID),
            KZ_AchievementType.QUEST_LIST_R => task.cdCount <= Few,
            _ => false,
        });
}
