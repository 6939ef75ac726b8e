namespace Lanterns.Logic;

/// <content>What an enemy leaves: when it is struck, when two blows meet, when it dies, when it is more than dead.</content>
public sealed partial class KZ_BattleCharacterClass
{
    public override bool HaveOverkillDrop() => !isOverkill && enemyConfig?.overkillDrop is { overkillID: > 0 };

    /// <param name="isSpark">two blows met</param>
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
            weights.UpdateRateTable(sourceChar.hitMoneyDropUp, 0, sourceChar.hitSStoneDropUp, sourceChar.hitRStoneDropUp);
        }
        float draw = Random.Between(0, weights.totalRate);
        KZ_DropType type = KZ_DropType.INVALID;
        for (int i = 0; i < DropWeights.TABLE_SIZE; i++)
        {
            if (draw <= weights.rateTable[i])
            {
                type = DropWeights.typeTable[i];
                break;
            }
        }
        if (type == KZ_DropType.INVALID)
        {
            return;
        }
        if (KZ_Log.IsVerbose)
        {
            string kind = isSpark ? "Spark" : "Hit";
            KZ_Log.Log($"###1 {kind} drop: totalRate: {weights.totalRate} randValue: {draw} type: {type}");
        }
        KZ_QuestDrop? quest = KZ_QuestPrediction.Instance.drop;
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

    private int CountOf(KZ_DropType type) => type switch
    {
        KZ_DropType.BR_STONE when enemyDefine!.sparkDrop is { } drop => Draw(drop.bigRecoverStoneMin, drop.bigRecoverStoneMax),
        KZ_DropType.BS_STONE when enemyDefine!.sparkDrop is { } drop => Draw(drop.bigSkillStoneMin, drop.bigSkillStoneMax),
        KZ_DropType.R_STONE when enemyDefine!.hitDrop is { } drop => Draw(drop.recoverStoneMin, drop.recoverStoneMax),
        KZ_DropType.S_STONE when enemyDefine!.hitDrop is { } drop => Draw(drop.skillStoneMin, drop.skillStoneMax),
        _ => 1,
    };

    private static int Draw(int from, int to) => Random.Whole(from, to + 1);
}
