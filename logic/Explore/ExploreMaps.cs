namespace Lanterns.Logic;

/// <summary>Which chapters friends can go ashore in, and where something waits to be fetched.</summary>
public static class ExploreMaps
{
    private const int SecondFromRank = 50, ItemSeconds = 7200, MoneySeconds = 3600;

    /// <summary>How many parties there are.</summary>
    public static int Allowed => 1 + Data.playerData.exploreLimit + (Data.playerData.playerRank >= SecondFromRank ? 1 : 0);

    public static int Left => Allowed - Data.exploreMap.Count;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Its islands are won. What costs next to nothing doesn't count.</summary>
    public static bool IsAvailable(int chapter) => KZ_QuestInfoTable.Instance.questMap.Values
        .Where(quest => quest.chapter == chapter && quest.stamina >= 2).All(static quest => Data.CheckQuestClear(quest.ID));

    /// <summary>Somebody has had the time to find something.</summary>
    public static bool Waits(JX_ExploreData map) => map.waiting || map.memberCharList.Values.Any(Waits);

    public static bool Waits(JX_ExploreChar friend) =>
        ServerTime.SecondsSince(friend.itemTime) > ItemSeconds || ServerTime.SecondsSince(friend.moneyTime) > MoneySeconds;
}
