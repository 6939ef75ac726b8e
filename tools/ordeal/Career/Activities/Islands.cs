using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Repeats quests of the story with the remaining stamina.</summary>
internal sealed class Islands(Player player) : QuestActivity(player)
{
    public override int Order => 300;

    protected override IEnumerable<KZ_QuestInfo> Wishes => KZ_QuestInfoTable.Instance.questMap.Values
        .Where(quest => Data.CheckQuestClear(quest.ID)).OrderByDescending(static quest => quest.ID);
}
