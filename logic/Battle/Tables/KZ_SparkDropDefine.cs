/*
 * Reads the weights of what a spark can bring: money, souls, big stones, experience and items. It
 * works like KZ_HitDropDefine, with weights in the inherited table by KZ_DropType, but uses the
 * slots of the big stones.
 */
namespace Lanterns.Logic;

/// <summary>What an enemy can drop when two hits make a spark.</summary>
public sealed class KZ_SparkDropDefine : DropWeights
{
    private static readonly JsonFields<KZ_SparkDropDefine> Fields = new()
    {
        { "bssMin", static (drop, value) => drop.bigSkillStoneMin = value.Int },
        { "bssMax", static (drop, value) => drop.bigSkillStoneMax = value.Int },
        { "brsMin", static (drop, value) => drop.bigRecoverStoneMin = value.Int },
        { "brsMax", static (drop, value) => drop.bigRecoverStoneMax = value.Int },
        { "money", static (drop, value) => drop.table[(int)KZ_DropType.MONEY] = value.Float },
        { "soul", static (drop, value) => drop.table[(int)KZ_DropType.SOUL] = value.Float },
        { "bss", static (drop, value) => drop.table[(int)KZ_DropType.BS_STONE] = value.Float },
        { "brs", static (drop, value) => drop.table[(int)KZ_DropType.BR_STONE] = value.Float },
        { "es", static (drop, value) => drop.table[(int)KZ_DropType.EXP] = value.Float },
        { "item", static (drop, value) => drop.table[(int)KZ_DropType.ITEM] = value.Float },
    };

    /// <summary>
    /// Both limits are 1 unless given, so a drop is a single stone. As they are read separately, a
    /// higher minimum needs a maximum that is at least as high.
    /// </summary>
    public int bigSkillStoneMin = 1;
    public int bigSkillStoneMax = 1;
    public int bigRecoverStoneMin = 1;
    public int bigRecoverStoneMax = 1;

    public static KZ_SparkDropDefine ParseJSONObject(Json json)
    {
        KZ_SparkDropDefine drop = Fields.Read(json, new());
        // Needs the weights, so it follows the reading.
        drop.BuildRateTable();
        return drop;
    }

    /// <summary>
    /// The bonuses for skill and recovery stones go to the big versions here. Experience and items
    /// have no bonus among the parameters, but are listed with 0 so that they are still part of the
    /// sum.
    /// </summary>
    public override void UpdateRateTable(float moneyUp, float soulUp, float ssUp, float rsUp) => Sum(
    [
        (KZ_DropType.MONEY, moneyUp), (KZ_DropType.SOUL, soulUp), (KZ_DropType.BS_STONE, ssUp), (KZ_DropType.BR_STONE, rsUp),
        (KZ_DropType.EXP, 0), (KZ_DropType.ITEM, 0),
    ]);
}
