namespace Lanterns.Logic;

/// <summary>The chapters that characters can explore, and whether there is something to collect.</summary>
public static class ExploreMaps
{
    private const int SecondFromRank = 50, ItemSeconds = 7200, MoneySeconds = 3600;

    /// <summary>How many chapters can be explored at the same time.</summary>
    public static int Allowed => 1 + Data.playerData.exploreLimit + (Data.playerData.playerRank >= SecondFromRank ? 1 : 0);

    public static int Left => Allowed - Data.exploreMap.Count;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The story quests of its islands are won. Quests that cost next to nothing don't count.</summary>
    public static bool IsAvailable(int chapter) => KZ_QuestInfoTable.Instance.questMap.Values
        .Where(quest => quest.chapter == chapter && quest.stamina >= 2).All(static quest => Data.CheckQuestClear(quest.ID));

    /// <summary>A character has had enough time to find something.</summary>
    public static bool Waits(JX_ExploreData map) => map.waiting || map.memberCharList.Values.Any(Waits);

    public static bool Waits(JX_ExploreChar friend) =>
        ServerTime.SecondsSince(friend.itemTime) > ItemSeconds || ServerTime.SecondsSince(friend.moneyTime) > MoneySeconds;
}
