/*
 * Gives a combatant's values their starting point: the constants initialise the factors in
 * KZ_BattleCharacterBaseClass, and the instance holds the numbers that differ from one combatant
 * to the next.
 */
namespace Lanterns.Logic;

/// <summary>A combatant's values without any effects.</summary>
public sealed class KZ_Attribute
{
    /// <summary>The factors as long as no effect changes them.</summary>
    public const float DamageFactor = 1;
    public const float AttackDamageFactor = 1;

    /// <summary>In percent.</summary>
    public const float criticalRate = 8;
    public const float damageReflection = 0;
    public const float criticalPower = 1.5f;
    public const float chargePower = 1.5f;
    public const float chargeDefenceFactor = 0.7f;
    public const float poisonDamageFactor = 1;
    public const float bleedDamageFactor = 1;
    public const float reflectDamageFactor = 1;

    public int Atk;
    public int Def;
    public int Hel;
    public int skillLevel = 1;
    public int MaxHP;
    public int MaxSP;

    /// <summary>
    /// A stat without its own case gives MaxHP, so a new one needs a case here and in the
    /// combatant's own Get and Set.
    /// </summary>
    public int Get(Stat stat) => stat switch
    {
        Stat.Attack => Atk,
        Stat.Defence => Def,
        Stat.Heal => Hel,
        _ => MaxHP,
    };
}
