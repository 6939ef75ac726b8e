namespace Lanterns.Logic;

/// <summary>What an enemy can drop when it dies. Rates are in percent.</summary>
public sealed class KZ_DeadDropDefine
{
    public const int TABLE_SIZE = 3;
    public const int ITEM_INDEX = 0;
    public const int TREASURE_INDEX = 1;
    public const int EGG_INDEX = 2;

    public static readonly IReadOnlyList<KZ_DropType> typeTable =
        [KZ_DropType.ITEM, KZ_DropType.TREASURE, KZ_DropType.EGG_1];

    private static readonly JsonFields<KZ_DeadDropDefine> Fields = new()
    {
        { "itemRate", static (drop, value) => drop.itemRate = value.Float },
        { "treasureRate", static (drop, value) => drop.treasureRate = value.Float },
        { "eggRate", static (drop, value) => drop.eggRate = value.Float },
        { "treasureID", static (drop, value) => drop.treasureID = value.Int },
        { "eggID", static (drop, value) => drop.eggID = value.Int },
        { "eggLevel", static (drop, value) => drop.eggLevel = value.Int },
        { "eggSync", static (drop, value) => drop.eggSync = value.Int },
        { "itemID", static (drop, value) => drop.itemID = value.Int },
        { "itemCount", static (drop, value) => drop.itemCount = value.Int },
    };

    public float itemRate;
    public float treasureRate;
    public float eggRate;
    public int treasureID;
    public int eggID;
    public int eggLevel;
    public int eggSync;
    public int itemID;
    public int itemCount;

    /// <summary>
    /// The sums of the rates. To draw a kind, take a random number up to 100, and find the first entry that isn't below it.
    /// </summary>
    public float[] rateTable { get; } = new float[TABLE_SIZE];

    public static KZ_DeadDropDefine ParseJSONObject(Json json)
    {
        KZ_DeadDropDefine drop = Fields.Read(json, new());
        drop.rateTable[ITEM_INDEX] = drop.itemRate;
        drop.rateTable[TREASURE_INDEX] = drop.itemRate + drop.treasureRate;
        drop.rateTable[EGG_INDEX] = drop.itemRate + drop.treasureRate + drop.eggRate;
        return drop;
    }
}
