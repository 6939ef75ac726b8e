/*
 * Holds what a quest pays out, for the regular and first rewards of KZ_QuestInfo and the reward of
 * KZ_QuestPrediction.
 */
namespace Lanterns.Logic;

public sealed class KZ_QuestReward
{
    /// <summary>
    /// Two JSON names differ from their fields: "rexp" fills rankExp and "exp" fills charExp, so
    /// mixing them up would swap the player's and the characters' experience.
    /// </summary>
    private static readonly JsonFields<KZ_QuestReward> Fields = new()
    {
        { "money", static (reward, value) => reward.money = value.Int },
        { "soul", static (reward, value) => reward.soul = value.Int },
        { "rexp", static (reward, value) => reward.rankExp = value.Int },
        { "exp", static (reward, value) => reward.charExp = value.Int },
        { "itemID", static (reward, value) => reward.itemID = value.Int },
        { "itemCount", static (reward, value) => reward.itemCount = value.Int },
        { "stone", static (reward, value) => reward.stone = value.Int },
    };

    public int money;
    public int soul;

    /// <summary>Experience for the player's rank.</summary>
    public int rankExp;

    /// <summary>Experience for the characters.</summary>
    public int charExp;
    public int itemID;
    public int itemCount;
    public int stone;

    /// <summary>
    /// Returns a new object, so a quest's two rewards don't share one.
    /// </summary>
    public static KZ_QuestReward ParseJSONObject(Json json) => Fields.Read(json, new());
}
