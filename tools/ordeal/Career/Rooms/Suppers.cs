using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>What is only there today: new things first, then whoever leaves something to eat, at the largest table.</summary>
internal sealed class Suppers(Player player) : QuestRoom(player)
{
    public override int Turn => 200;

    protected override IEnumerable<KZ_QuestInfo> Wishes => Data.eventList.Where(Data.IsPlayable)
        .Where(quest => !Data.CheckQuestClear(quest.ID) || quest.dropChar is { Count: > 0 })
        .OrderBy(quest => Data.CheckQuestClear(quest.ID))
        .ThenByDescending(static quest => quest.StaminaNow).ThenByDescending(static quest => quest.ID);
}
