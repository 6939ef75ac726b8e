/*
 * Reads the "drop" object of a KZ_QuestPrediction into three totals, through a table that pairs
 * each JSON name with its setter.
 */
namespace Lanterns.Logic;

/// <summary>What all hits of a quest may bring together.</summary>
public sealed class KZ_QuestDrop
{
    private static readonly JsonFields<KZ_QuestDrop> Fields = new()
    {
        { "money", static (drop, value) => drop.money = value.Int },
        { "soul", static (drop, value) => drop.soul = value.Int },
        { "exp", static (drop, value) => drop.exp = value.Int },
    };

    public int money;
    public int soul;
    public int exp;

    /// <summary>
    /// Fills a new object, so totals read earlier aren't changed.
    /// </summary>
    public static KZ_QuestDrop ParseJSONObject(Json json) => Fields.Read(json, new());
}
