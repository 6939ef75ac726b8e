/*
 * Each test is a table with an effect on the left and its outcome on the right, which Check
 * compares line by line with what Try finds. The outcome starts with the process order, apply time
 * and expiry, where they differ from the usual, then gives the changed values sorted by name and
 * last the states the effect counts as. A line with nothing after the time means that no value
 * changed. Where the level counts it is added to the written number, so "AttackUP":20 gives 25 %
 * and 2000 becomes 2500; ids, modes and several fixed amounts ignore it. An optional second
 * argument lists effects the bearer has beforehand.
 */
namespace Lanterns.Tests.Logic;

/// <summary>
/// Tests each effect alone: when it acts, everything it changes, and the states it counts as. Its level adds 5.
/// </summary>
public sealed partial class EffectTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so a table has its own arena. The
    /// lines of one table share it, and Try adds new characters for each line.
    /// </summary>
    private readonly Arena arena = new();

    public void Dispose() => arena.Dispose();

    // The bearer has 2000, 800, 1000 and 6000, twice its base, and misses 4200 of its life.
    [Fact]
    public void Effects_on_attack_defence_healing_and_life() => Check("""
        "AttackUP":20 | Atk 2500, attackUp
        "DefenceUP":30 | Def 1079, defenceUp
        "HealUP":40 | Hel 1449, healUp
        "HPUP":10 | MaxHP 6900, hpLimitUp
        "AttackDown":20 | Atk 1500, attackDown
        "AttackDown":150 | Atk -1100, attackDown
        "DefenceDown":30 | Def 520, defenceDown
        "HealDown":40 | Hel 550, healDown
        "HPDown":10 | MaxHP 5100, hpLimitDown
        "BaseAttackUP":10 | PRE_PROCESS, Atk 2149, attackUp
        "BaseDefenceUP":20 | PRE_PROCESS, Def 899, defenceUp
        "BaseHealUP":30 | PRE_PROCESS, Hel 1174, healUp
        "BaseHPUP":40 | PRE_PROCESS, MaxHP 7350, hpLimitUp
        "BaseAttackDown":10 | PRE_PROCESS, Atk 1851, attackDown
        "BaseDefenceDown":20 | PRE_PROCESS, Def 701, defenceDown
        "BaseHealDown":30 | PRE_PROCESS, Hel 826, healDown
        "BaseHPDown":40 | PRE_PROCESS, MaxHP 4650, hpLimitDown
        "BaseAttackUpByHeal":10 | PRE_PROCESS, Atk 2074, attackUp
        "BaseDefenceUpByHeal":20 | PRE_PROCESS, Def 924, defenceUp
        "BaseHPUpByHeal":40 | PRE_PROCESS, MaxHP 6225, hpLimitUp
        "HPLossExchange":{"HPLoss":1000,"Attack":50,"defence":20,"Heal":3} | POST_PROCESS, Atk 2200, Def 880, Hel 1012
        "HPLossExchange":{"HPLoss":4201,"Attack":50} | POST_PROCESS
        """);

    /// <summary>
    /// The critical rate starts at 8, so 3 gives 8 + 3 + 5 = 16. The state follows the written
    /// number and not the outcome: -3 counts as criticalDown although the rate rises to 10, and 0
    /// counts as neither. Poison and bleeding multiply what the bearer already has: 1.5 x 2 = 3 and
    /// 2 x 2 = 4. CriticalPowerAdd and DamageReflection leave the level out.
    /// </summary>
    [Fact]
    public void Effects_on_how_much_blows_hurt() => Check("""
        "DamageUp":20 | DamageFactor 1.25, damageUp
        "DamageDown":20 | DamageFactor 0.75, damageDown
        "CriticalUp":3 | criticalRate 16, criticalUp
        "CriticalUp":-3 | criticalRate 10, criticalDown
        "CriticalUp":0 | criticalRate 13
        "CriticalPowerAdd":0.5 | PRE_PROCESS, criticalPower 2
        "PoisonDamageUp":95 | poisonDamageFactor 3
        "BleedDamageUp":95 | bleedDamageFactor 4
        "ReflectDamageUp":20 | reflectDamageFactor 1.25
        "DamageReflection":0.3 | damageReflection 0.3
        """);

    // The healer has 600.
    [Fact]
    public void Effects_that_give_and_take_life() => Check("""
        "Heal":100 | ONCE, HP 2430
        "HealFixed":10.7 | ONCE, HP 1815
        "HealPercent":10 | ONCE, HP 2700
        "HealPercent":100 | ONCE, HP 6000
        "HealDamagePercent":30 | ONCE, HP 2115
        "HPReducePercent":50 | ONCE, HP 810
        "Regen":50 | TURN, HP 2130, regen
        "RegenFixed":10 | TURN, HP 1815, regen
        "RegenPercent":5 | TURN, HP 2400, regen
        "SectionAddHP":60 | SECTION, HP 2190
        "Revive":null | ONCE, HP 1200, SP 0, accumulatedPoison 0, state CHAR_WAIT
        """);

    /// <summary>
    /// Points start at 5 and stay between 0 and 20, without fractions: 5 + 2.7 + 5 gives 12. The
    /// barrier starts at 500. A new one counts only if it is larger, so 65 % gives 650, but 35 %
    /// would be less than 500 and changes nothing. BarrierUp and BarrierDown work on the present
    /// barrier: 500 x 1.55 = 775 and 500 x 0.45 = 225, with 0 as the lowest.
    /// </summary>
    [Fact]
    public void Effects_that_give_skill_points_and_barriers() => Check("""
        "AddSP":2.7 | ONCE, SP 12
        "AddSP":-50 | ONCE, SP 0
        "SPFull":1 | ONCE, SP 20
        "SPRegen":1.5 | TURN, SP 11
        "SPRegenFixed":50 | TURN, SP 20
        "SectionAddFixedSP":3 | SECTION, SP 13
        "TurnAddFixedSP":4 | TURN, SP 14
        "Barrier":60 | ONCE, barrier 650
        "Barrier":30 | ONCE
        "BarrierUp":50 | ONCE, barrier 775
        "BarrierDown":50 | ONCE, barrier 225
        "BarrierDown":150 | ONCE, barrier 0
        "BarrierEffect":3 | ONCE, barrierEffect 3
        """);

    // The poisoner's attack is 3000, twice its base. Poison does half as much damage again, bleeding twice as much.
    [Fact]
    public void Effects_that_hurt_turn_by_turn() => Check("""
        "Poison":10 | TURN, HP 1125, accumulatedPoison 975, poison
        "PoisonByBaseAttack":10 | TURN, HP 1463, accumulatedPoison 637, poison
        "PoisonFixed":101 | TURN, HP 1649, accumulatedPoison 451, poison
        "CumulativePoison":0.5 | ONCE, HP 1650
        "CumulativePoison":0.003 | ONCE
        "Bleed":10 | TURN, HP 900, bleed
        "BleedByBaseAttack":10 | TURN, HP 1350, bleed
        "BleedFixed":101 | TURN, HP 1598, bleed
        """);

    /// <summary>
    /// The states here need no value, so 0 works as well as any number. Most lines show no changed
    /// value, since the effect is known only by the state it counts as. Pressure raises the maximum
    /// of points from 20 to 24, without the level. In limitStateApply, only stun ends up in the
    /// mask, whatever its case.
    /// </summary>
    [Fact]
    public void Effects_that_hinder() => Check("""
        "Paralysis":0 | TURN, until the next wave, paralysis
        "Stun":0 | TURN, until the next wave, stun
        "Sleep":0 | TURN, until the next wave, sleep
        "freeze":0 | TURN, until the next wave, freeze
        "NoMove":0 | noMove
        "NoSkill":0 | noSkill
        "pressure":4 | MaxSP 24, pressure
        "limitStateApply":{"state":["noMove",3,"STUN"],"count":2} | limitBuffState +stun, limitBuffStateMaxCount 2
        """);

    /// <summary>
    /// A line names two different things: the bit set in resistState is the state that is refused,
    /// and the last word is the state the resistance itself counts as.
    /// </summary>
    [Fact]
    public void Effects_that_refuse_others() => Check("""
        "ResistAttackDown":1 | PRE_PROCESS, resistState +attackDown, resistStrDown
        "ResistDefenceDown":1 | PRE_PROCESS, resistState +defenceDown, resistDefenceDown
        "ResistHealDown":1 | PRE_PROCESS, resistState +healDown, resistHealDown
        "ResistPoison":1 | PRE_PROCESS, resistState +poison, resistPoison
        "ResistBleed":1 | PRE_PROCESS, resistState +bleed, resistBleed
        "ResistParalysis":1 | PRE_PROCESS, resistState +paralysis, resistParalysis
        "ResistStun":1 | PRE_PROCESS, resistState +stun, resistStun
        "ResistSleep":1 | PRE_PROCESS, resistState +sleep, resistSleep
        "ResistNoMove":1 | PRE_PROCESS, resistState +noMove, resistNoMove
        "ResistNoSkill":1 | PRE_PROCESS, resistState +noSkill, resistNoSkill
        "ResistPressure":1 | PRE_PROCESS, resistState +pressure, resistPressure
        "ResistFreeze":1 | PRE_PROCESS, resistState +freeze, resistFreeze
        """);

    // The bearer has every state that can be removed, each from its own effect, and has already acted this turn.
    [Fact]
    public void Effects_that_end_others() => Check("""
        "ClearAttackDown":1 | ONCE, buffState -attackDown
        "ClearDefenceDown":1 | ONCE, buffState -defenceDown
        "ClearHealDown":1 | ONCE, buffState -healDown
        "ClearPoison":1 | ONCE, buffState -poison
        "ClearBleed":1 | ONCE, buffState -bleed
        "ClearNoMove":1 | ONCE, buffState -noMove
        "ClearNoSkill":1 | ONCE, buffState -noSkill
        "ClearPressure":1 | ONCE, buffState -pressure
        "ClearParalysis":1 | ONCE, buffState -paralysis, state CHAR_WAIT
        "ClearStun":1 | ONCE, buffState -stun, state CHAR_WAIT
        "ClearSleep":1 | ONCE, buffState -sleep, state CHAR_WAIT
        "ClearFreeze":1 | ONCE, buffState -freeze, state CHAR_WAIT
        "ClearSingleID":7 | ONCE, buffState -criticalUp, criticalRate 8
        """, """
        {"AttackDown":0} {"DefenceDown":0} {"HealDown":0} {"Poison":0} {"Bleed":0} {"NoMove":0} {"NoSkill":0}
        {"pressure":0} {"Paralysis":0} {"Stun":0} {"Sleep":0} {"freeze":0}
        """);

    /// <summary>
    /// The numbers choose a mode, an action, a skill or a picture, so the level must not be added:
    /// 2 stays 2 and does not become 7.
    /// </summary>
    [Fact]
    public void Effects_that_make_somebody_another() => Check("""
        "ChangeMode":2 | mode 2
        "ChangeNormalAction":3 | normalAction 3
        "ChangeNormalSkill":4 | normalSkill 4
        "CommonBodyEffect":5 | commonEffectIDList 5
        """);

    /// <summary>
    /// Here the level does count for critical power, 0.5 + 5 = 5.5, unlike in CriticalPowerAdd. It
    /// is left out of points, fixed damage and the limits of excessDamageProtect, where 5.9 is cut
    /// to 5. The two ForceDef effects store the share of defence that the race keeps.
    /// </summary>
    [Fact]
    public void Effects_on_single_blows() => Check("""
        "AttackDamageUp":20 | AttackDamageFactor 1.25
        "AttackDamageUpEffect":0.5 | AttackDamageEffectEnabled False
        "DefenceDamageDown":20 | DefenceDamageFactor 0.75
        "AttackCriticalUp":3 | CriticalRateUp 8
        "AttackCriticalPowerAdd":0.5 | CriticalPowerAdd 5.5
        "AttackDestroyBarrier":1 | DestroyBarrier True
        "Tough":1 | isTough True
        "EnableHPPercentageDamageLimit":1 | isDefenceWithHPPercentageDamageLimit True
        "AttackHitAddSP":2 | attackHitAddSP 2
        "DefenceHitAddSP":3 | defenceHitAddSP 3
        "finalAdditionFixedDamage":4 | finalAdditionFixedDamage 4
        "ForceDefZeroRace":12 | attackRaceDefOverrideList 12 keeps 0
        "ForceDefHalfRace":12 | attackRaceDefOverrideList 12 keeps 0.5
        "excessDamageProtect":{"protectValue":5.9,"TopValue":6} | excessDamageProtectValue 5, excessDamageTopValue 6
        """);

    /// <summary>
    /// The drop rates start at 0 and add the level to the number, 1.5 + 5 = 6.5. RStoneEffect is a
    /// percentage instead, and 25 % becomes a factor of 1.25.
    /// </summary>
    [Fact]
    public void Effects_on_what_enemies_leave() => Check("""
        "SparkDropMoneyRateUp":1.5 | sparkMoneyDropUp 6.5
        "SparkDropSoulRateUp":1 | sparkSoulDropUp 6
        "SparkDropSStoneRateUp":1 | sparkSStoneDropUp 6
        "SparkDropRStoneRateUp":1 | sparkRStoneDropUp 6
        "HitDropMoneyRateUp":1 | hitMoneyDropUp 6
        "HitDropSStoneRateUp":1 | hitSStoneDropUp 6
        "HitDropRStoneRateUp":1 | hitRStoneDropUp 6
        "RStoneEffect":20 | RStoneFactor 1.25
        """);
}
