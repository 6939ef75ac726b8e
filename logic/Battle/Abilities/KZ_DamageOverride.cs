namespace Lanterns.Logic;

/// <summary>Changes that a skill makes to the damage of its action.</summary>
public sealed class KZ_DamageOverride
{
    private static readonly JsonFields<KZ_DamageOverride> Exchange = new()
    {
        { "Percent", static (damage, value) => damage.HPExchangeDamagePercent = value.Int },
        { "Rate", static (damage, value) => damage.HPExchangeDamageRate = value.Int },
    };

    private static readonly JsonFields<KZ_DamageOverride> Loss = new()
    {
        { "Rate", static (damage, value) => damage.HPLossDamageRate = value.Int },
    };

    private static readonly JsonFields<KZ_DamageOverride> Barrier = new()
    {
        { "Rate", static (damage, value) => damage.barrierDamageRate = value.Int },
    };

    private static readonly JsonFields<KZ_DamageOverride> Fields = new()
    {
        { "ActionPower", static (damage, value) => damage.actionPower = value.Float },
        { "FixedDamage", static (damage, value) => damage.fixedDamage = value.Int },
        { "HPPercentageDamage", static (damage, value) => damage.hpPercentageDamage = value.Float },
        { "HPPercentageDamageLimit", static (damage, value) => damage.hpPercentageDamageLimit = value.Int },
        { "AdditionFixedDamage", static (damage, value) => damage.additionFixedDamage = value.Int },
        { "AdditionHPPercentageDamage", static (damage, value) => damage.additionHPPercentageDamage = value.Float },
        { "AdditionHPPercentageDamageLimit", static (damage, value) => damage.additionHPPercentageDamageLimit = value.Int },
        { "AdditionDamageByMoney", static (damage, value) => damage.additionDamageByMoneyRate = value.Int },
        { "AdditionBaseAtkDamagePower", static (damage, value) => damage.additionBaseAtkDamagePower = value.Int },
        { "AdditionBaseHelDamagePower", static (damage, value) => damage.additionBaseHelDamagePower = value.Int },
        { "AdditionBaseDefDamagePower", static (damage, value) => damage.additionBaseDefDamagePower = value.Int },
        { "AttackDestroyBarrier", static (damage, value) => damage.DestroyBarrier = value.Flag },
        { "OverkillDamageFactor", static (damage, value) => damage.overkillDamageFactor = value.Float },
        { "chainSkillTable", static (damage, value) => damage.chainSkillTable = value.Int },
        { "chainSkillCharType", static (damage, value) => damage.chainSkillCharTypeList.AddRange(value.Ints(orOne: true)) },
        { "chainSkillRace", static (damage, value) => damage.chainSkillRaceList.AddRange(value.Ints(orOne: true)) },
        { "chainSkillCharID", static (damage, value) => damage.chainSkillCharIDList.AddRange(value.Ints()) },
        { "chainSkillNotCharID", static (damage, value) => damage.chainSkillNotCharIDList.AddRange(value.Ints()) },
        { "HPExchangeDamage", static (damage, value) => Exchange.Read(value, damage) },
        { "HPLossDamage", static (damage, value) => Loss.Read(value, damage) },
        { "BarrierDamage", static (damage, value) => Barrier.Read(value, damage) },
        { "CriticalUp", static (damage, value) => damage.criticalUp = value.Float },
    };

    /// <summary>Replaces the action's power, unless it is 100.</summary>
    public float actionPower = 100;

    /// <summary>Above 0: replaces the damage that follows from attack and defence.</summary>
    public int fixedDamage;

    /// <summary>Above 0: the damage is this share of the target's HP, in percent.</summary>
    public float hpPercentageDamage;
    public int hpPercentageDamageLimit;

    /// <summary>Additional damage. Each of these counts if it is above 0.</summary>
    public int additionFixedDamage;
    public float additionHPPercentageDamage;
    public int additionHPPercentageDamageLimit;
    public int additionDamageByMoneyRate;
    public int additionBaseAtkDamagePower;
    public int additionBaseHelDamagePower;
    public int additionBaseDefDamagePower;
    public bool DestroyBarrier;

    /// <summary>Unused.</summary>
    public float overkillDamageFactor = 1;

    /// <summary>
    /// Which row of <see cref="KZ_ChainSkillFactorTable"/> to use. It has a factor for each number of characters in the skill
    /// chain that match the lists below. An empty list matches everybody.
    /// </summary>
    public int chainSkillTable;
    public int HPExchangeDamagePercent;
    public int HPExchangeDamageRate;
    public int HPLossDamageRate;
    public int barrierDamageRate;
    public float criticalUp;

    /// <summary>Leaves the damage as it is.</summary>
    public static KZ_DamageOverride defaultValue => Game.Own<KZ_DamageOverride>();

    public List<int> chainSkillCharTypeList { get; } = [];

    public List<int> chainSkillRaceList { get; } = [];

    public List<int> chainSkillCharIDList { get; } = [];

    public List<int> chainSkillNotCharIDList { get; } = [];

    public static void ParseDamageOverrideJSONObject(KZ_DamageOverride damageOverride, Json json) =>
        Fields.Read(json, damageOverride);
}
