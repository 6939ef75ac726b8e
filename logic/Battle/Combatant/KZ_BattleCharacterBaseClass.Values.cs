namespace Lanterns.Logic;

/// <content>Values that effects change.</content>
public abstract partial class KZ_BattleCharacterBaseClass
{
    public int MaxHP { get; set; }

    public int MaxSP { get; set; }

    public int HP { get; set; }

    public int SP { get; set; }

    /// <summary>Its HP once all current attacks have hit.</summary>
    public int newHP;
    public int Atk;
    public int Def;
    public int Hel;

    /// <summary>Factors for the damage that it takes, and for the damage that it deals.</summary>
    public float DamageFactor = KZ_Attribute.DamageFactor;
    public float AttackDamageFactor = KZ_Attribute.AttackDamageFactor;

    /// <summary>In percent.</summary>
    public float criticalRate = KZ_Attribute.criticalRate;
    public float damageReflection = KZ_Attribute.damageReflection;
    public float criticalPower = KZ_Attribute.criticalPower;
    public float chargePower = KZ_Attribute.chargePower;
    public float chargeDefenceFactor = KZ_Attribute.chargeDefenceFactor;
    public float poisonDamageFactor = KZ_Attribute.poisonDamageFactor;
    public float bleedDamageFactor = KZ_Attribute.bleedDamageFactor;
    public float reflectDamageFactor = KZ_Attribute.reflectDamageFactor;

    /// <summary>How much more often enemies drop something when it hits them.</summary>
    public float sparkMoneyDropUp;
    public float sparkSoulDropUp;
    public float sparkSStoneDropUp;
    public float sparkRStoneDropUp;
    public float hitMoneyDropUp;
    public float hitSStoneDropUp;
    public float hitRStoneDropUp;

    /// <summary>A factor for the healing that it gets from stones.</summary>
    public float RStoneFactor = 1;

    /// <summary>The states that it is in, those to which it is immune, and those that the ground can't cause.</summary>
    public ulong buffState;
    public ulong resistState;
    public ulong resistTerrainState;

    /// <summary>States to which it becomes immune after it has had them a number of times.</summary>
    public ulong limitBuffState;
    public int limitBuffStateMaxCount;
    public int limitBuffStateCurCount;

    /// <summary>The action for normal attacks, and its skill.</summary>
    public int normalAction = 1;
    public int normalSkill;

    /// <summary>The mode that it has changed to, which has an effect on its body. 0: none.</summary>
    public int mode;

    /// <summary>The effects that should be visible on its body, and those from before the last change.</summary>
    public List<int> commonEffectIDList { get; } = [];

    public List<int> previousEffectIDList { get; } = [];

    public int barrier;

    /// <summary>The effect that is visible while it has a barrier.</summary>
    public int barrierEffect = 1;

    public List<KZ_AttributeOverride> attackRaceDefOverrideList { get; } = [];

    public int Get(Stat stat) => stat switch
    {
        Stat.Attack => Atk,
        Stat.Defence => Def,
        Stat.Heal => Hel,
        _ => MaxHP,
    };

    public void Set(Stat stat, int value)
    {
        switch (stat)
        {
            case Stat.Attack: Atk = value; break;
            case Stat.Defence: Def = value; break;
            case Stat.Heal: Hel = value; break;
            default: MaxHP = value; break;
        }
    }
}
