using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Quests that the routes want repeated, when the stamina isn't enough for a long supper.</summary>
internal sealed class Errands(Player player) : QuestActivity(player)
{
    private const int Supper = 12;

    public override int Order => 190;

    public override bool HasSign => Data.playerData.stamina < Supper && base.HasSign;

    protected override IEnumerable<KZ_QuestInfo> Wishes => RouteTasks.Quests(Data, (task, quest) => task.type switch
    {
        KZ_AchievementType.QUEST_LIST_R => task.cdID.Contains(quest.ID),
        KZ_AchievementType.KILL_ID => Player.Battles.HasMet(task.cdID, quest),
        _ => false,
    });
}
