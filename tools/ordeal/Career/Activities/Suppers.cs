using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Today's special quests: new ones first, then those that give food, the largest first.</summary>
internal sealed class Suppers(Player player) : QuestActivity(player)
{
    public override int Order => 200;

    protected override IEnumerable<KZ_QuestInfo> Wishes => Data.eventList.Where(Data.IsPlayable)
        .Where(quest => !Data.CheckQuestClear(quest.ID) || quest.dropChar is { Count: > 0 })
        .OrderBy(quest => Data.CheckQuestClear(quest.ID))
        .ThenByDescending(static quest => quest.StaminaNow).ThenByDescending(static quest => quest.ID);
}
