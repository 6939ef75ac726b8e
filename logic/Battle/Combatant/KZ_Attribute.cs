namespace Lanterns.Logic;

/// <summary>What a combatant is worth before any effect.</summary>
public sealed class KZ_Attribute
{
    /// <summary>What each factor is as long as no effect changes it.</summary>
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

    public int Get(Stat stat) => stat switch
    {
        Stat.Attack => Atk,
        Stat.Defence => Def,
        Stat.Heal => Hel,
        _ => MaxHP,
    };
}
