/*
 * Reads the weights of money, souls and small stones that a hit can bring, and how many stones
 * come at once. The weights go into the inherited table at the index of their KZ_DropType, and the
 * rate table is built from them afterwards.
 */
namespace Lanterns.Logic;

/// <summary>What an enemy can drop when it is hit.</summary>
public sealed class KZ_HitDropDefine : DropWeights
{
    private static readonly JsonFields<KZ_HitDropDefine> Fields = new()
    {
        { "ssMin", static (drop, value) => drop.skillStoneMin = value.Int },
        { "ssMax", static (drop, value) => drop.skillStoneMax = value.Int },
        { "rsMin", static (drop, value) => drop.recoverStoneMin = value.Int },
        { "rsMax", static (drop, value) => drop.recoverStoneMax = value.Int },
        { "money", static (drop, value) => drop.table[(int)KZ_DropType.MONEY] = value.Float },
        { "soul", static (drop, value) => drop.table[(int)KZ_DropType.SOUL] = value.Float },
        { "ss", static (drop, value) => drop.table[(int)KZ_DropType.S_STONE] = value.Float },
        { "rs", static (drop, value) => drop.table[(int)KZ_DropType.R_STONE] = value.Float },
    };

    /// <summary>
    /// The limits are read separately and not adjusted to each other. Data that raises a minimum
    /// has to give the maximum too: "ssMin" 3 alone would leave a range from 3 to 1.
    /// </summary>
    public int skillStoneMin = 1;
    public int skillStoneMax = 1;
    public int recoverStoneMin = 1;
    public int recoverStoneMax = 1;

    public static KZ_HitDropDefine ParseJSONObject(Json json)
    {
        KZ_HitDropDefine drop = Fields.Read(json, new());
        // Has to come after Fields.Read, which fills the weights that it uses.
        drop.BuildRateTable();
        return drop;
    }

    /// <summary>
    /// Pairs each type that a hit can drop with its bonus. A new type needs an entry here as well
    /// as in Fields.
    /// </summary>
    public override void UpdateRateTable(float moneyUp, float soulUp, float ssUp, float rsUp) => Sum(
    [
        (KZ_DropType.MONEY, moneyUp), (KZ_DropType.SOUL, soulUp), (KZ_DropType.S_STONE, ssUp), (KZ_DropType.R_STONE, rsUp),
    ]);
}
