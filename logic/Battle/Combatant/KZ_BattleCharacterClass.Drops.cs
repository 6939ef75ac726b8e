/*
 * OnEnemyHit calls ProcHitSparkDrop for each hit. It picks the enemy's spark or hit weights, adds
 * the attacker's bonuses, draws one type at random and spawns it with a value from the quest and a
 * count from CountOf. SpawnDeadOverkillDrop draws nothing: it hands out a result that has already
 * been decided.
 */
namespace Lanterns.Logic;

/// <content>What an enemy drops: when it is hit, when two hits make a spark, when it dies, and when it is overkilled.</content>
public sealed partial class KZ_BattleCharacterClass
{
    /// <summary>
    /// Turns false as soon as OnEnemyHit has set isOverkill, so it tells whether the reward can
    /// still be won.
    /// </summary>
    public override bool HaveOverkillDrop() => !isOverkill && enemyConfig?.overkillDrop is { overkillID: > 0 };

    /// <param name="isSpark">two hits came at the same time</param>
    public void ProcHitSparkDrop(KZ_BattleCharacterClass sourceChar, bool isSpark)
    {
        DropWeights? weights = isSpark ? enemyDefine?.sparkDrop : enemyDefine?.hitDrop;
        if (weights == null)
        {
            return;
        }
        if (isSpark)
        {
            weights.UpdateRateTable(
                sourceChar.sparkMoneyDropUp, sourceChar.sparkSoulDropUp, sourceChar.sparkSStoneDropUp,
                sourceChar.sparkRStoneDropUp);
        }
        else
        {
            // The bonuses have to go in before totalRate and rateTable are read below. A plain hit
            // has no soul bonus, hence the 0.
            weights.UpdateRateTable(sourceChar.hitMoneyDropUp, 0, sourceChar.hitSStoneDropUp, sourceChar.hitRStoneDropUp);
        }
        float draw = Random.Between(0, weights.totalRate);
        // rateTable holds rising upper bounds, in the order of typeTable. With 50, 80 and 100, a
        // draw of 60 gives index 1. If no bound is high enough, nothing drops.
        int kind = Array.FindIndex(weights.rateTable, upTo => draw <= upTo);
        KZ_DropType type = kind < 0 ? KZ_DropType.INVALID : DropWeights.typeTable[kind];
        if (type == KZ_DropType.INVALID)
        {
            return;
        }
        if (KZ_Log.IsVerbose)
        {
            KZ_Log.Log($"###1 {(isSpark ? "Spark" : "Hit")} drop: totalRate: {weights.totalRate} randValue: {draw} type: {type}");
        }
        KZ_QuestDrop? quest = KZ_QuestPrediction.Instance.drop;
        // Without a quest drop, EXP, soul and money are worth 0, but they are still spawned. Other
        // types have the value 1, and their number comes from CountOf.
        int value = type switch
        {
            KZ_DropType.EXP => quest?.exp ?? 0,
            KZ_DropType.SOUL => quest?.soul ?? 0,
            KZ_DropType.MONEY => quest?.money ?? 0,
            _ => 1,
        };
        battleMain.SpawnDrop((int)type, value, CountOf(type), Node.WorldPosition);
    }

    public void SpawnDeadOverkillDrop(KZ_DeadDropResult drop, bool isOverkill)
    {
        Vector3 place = Node.WorldPosition;
        // The checks are independent, so one result can leave several things. The parameter
        // isOverkill hides the field of that name.
        if (drop.eggID > 0)
        {
            battleMain.AddDropEgg(drop.eggID, drop.eggLevel, drop.eggSync, place, isOverkill);
        }
        if (drop.itemID > 0)
        {
            battleMain.AddDropItem(drop.itemID, drop.itemCount, place, isOverkill);
        }
        if (drop.point > 0)
        {
            battleMain.AddDropPoint(drop.point, place, isOverkill);
        }
        if (drop.exGachaTicketID > 0)
        {
            battleMain.AddDropExGachaTicket(drop.exGachaTicketID, place, isOverkill);
        }
    }

    /// <summary>
    /// The type decides which weights give the range, not the kind of hit: R_STONE uses hitDrop
    /// even after a spark. Without those weights the count is 1. enemyDefine can't be null, because
    /// ProcHitSparkDrop has returned by then.
    /// </summary>
    private int CountOf(KZ_DropType type) => type switch
    {
        KZ_DropType.BR_STONE when enemyDefine!.sparkDrop is { } drop => Draw(drop.bigRecoverStoneMin, drop.bigRecoverStoneMax),
        KZ_DropType.BS_STONE when enemyDefine!.sparkDrop is { } drop => Draw(drop.bigSkillStoneMin, drop.bigSkillStoneMax),
        KZ_DropType.R_STONE when enemyDefine!.hitDrop is { } drop => Draw(drop.recoverStoneMin, drop.recoverStoneMax),
        KZ_DropType.S_STONE when enemyDefine!.hitDrop is { } drop => Draw(drop.skillStoneMin, drop.skillStoneMax),
        _ => 1,
    };

    /// <summary>
    /// The highest count should be possible too, so a range of 2 to 4 is passed on as 2 and 5.
    /// </summary>
    private static int Draw(int from, int to) => Random.Whole(from, to + 1);
}
