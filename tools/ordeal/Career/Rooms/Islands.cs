using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>Back to where the story has been before, with what stamina is left.</summary>
internal sealed class Islands(Player player) : QuestRoom(player)
{
    public override int Turn => 300;

    protected override IEnumerable<KZ_QuestInfo> Wishes => KZ_QuestInfoTable.Instance.questMap.Values
        .Where(quest => Data.CheckQuestClear(quest.ID)).OrderByDescending(static quest => quest.ID);
}
