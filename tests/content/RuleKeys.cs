namespace Lanterns.Tests.Content;

/// <summary>The keys that the battle's rules understand, as they are spelt in the data.</summary>
internal static class RuleKeys
{
    /// <summary>Effects of skills, items, abilities and the ground.</summary>
    public static readonly string[] Effects = """
        AttackUP DefenceUP HealUP HPUP AttackDown DefenceDown HealDown HPDown BaseAttackUP BaseDefenceUP BaseHealUP
        BaseHPUP BaseAttackDown BaseDefenceDown BaseHealDown BaseHPDown BaseAttackUpByHeal BaseDefenceUpByHeal
        BaseHPUpByHeal DamageUp DamageDown CriticalUp CriticalPowerAdd PoisonDamageUp BleedDamageUp ReflectDamageUp
        DamageReflection HPLossExchange Heal HealFixed HealPercent HealDamagePercent HPReducePercent Regen
        RegenFixed RegenPercent SectionAddHP Revive AddSP SPFull SPRegen SPRegenFixed SectionAddFixedSP
        TurnAddFixedSP Barrier BarrierUp BarrierDown BarrierEffect Poison PoisonByBaseAttack PoisonFixed
        CumulativePoison Bleed BleedByBaseAttack BleedFixed Paralysis Stun Sleep freeze NoMove NoSkill pressure
        limitStateApply ResistAllNegative ResistAllNegativeTerrain ResistAttackDown ResistDefenceDown ResistHealDown
        ResistPoison ResistBleed ResistParalysis ResistStun ResistSleep ResistNoMove ResistNoSkill ResistPressure
        ResistFreeze ClearAllNegative ClearAttackDown ClearDefenceDown ClearHealDown ClearPoison ClearBleed
        ClearParalysis ClearStun ClearSleep ClearNoMove ClearNoSkill ClearPressure ClearFreeze ClearSingleID
        ClearTerrain ClearAllTerrain ClearAllNegativeTerrain EndAllOppositeSkill ChangeMode ChangeNormalAction
        ChangeNormalSkill AttackDamageUp AttackDamageUpEffect DefenceDamageDown AttackCriticalUp
        AttackCriticalPowerAdd AttackDestroyBarrier Tough EnableHPPercentageDamageLimit AttackHitAddSP
        DefenceHitAddSP excessDamageProtect finalAdditionFixedDamage ForceDefZeroRace ForceDefHalfRace
        CommonBodyEffect SparkDropMoneyRateUp SparkDropSoulRateUp SparkDropSStoneRateUp SparkDropRStoneRateUp
        HitDropMoneyRateUp HitDropSStoneRateUp HitDropRStoneRateUp RStoneEffect
        """.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Conditions of these effects.</summary>
    public static readonly string[] Conditions = """
        pos col row HPOver HPUnder newHPOver newHPUnder type race element charID charIDBegin charIDEnd charIDNot
        questID questIDBegin questIDEnd questIDNot side dead hpFull spFull poison attackDown defenceDown healDown
        paralysis stun sleep freeze bleed noMove noSkill pressure hpLimitUp hpLimitDown anyNegativeState singleItem
        singleIDCount memberElementAll memberFireWaterWood memberLightDark barrier memberRaceCount charge areaAction
        ability abilityNot
        """.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
}
