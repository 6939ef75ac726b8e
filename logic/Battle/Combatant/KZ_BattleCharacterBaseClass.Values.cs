namespace Lanterns.Logic;

/// <content>Values that effects change.</content>
public abstract partial class KZ_BattleCharacterBaseClass
{
    public int MaxHP { get; set; }

    public int MaxSP { get; set; }

    public int HP { get; set; }

    public int SP { get; set; }

    /// <summary>What its life will be once all blows that are under way have landed.</summary>
    public int newHP;
    public int Atk;
    public int Def;
    public int Hel;

    /// <summary>How much of a blow it takes, and how much more it deals.</summary>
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

    /// <summary>How much more often enemies drop things when it strikes them.</summary>
    public float sparkMoneyDropUp;
    public float sparkSoulDropUp;
    public float sparkSStoneDropUp;
    public float sparkRStoneDropUp;
    public float hitMoneyDropUp;
    public float hitSStoneDropUp;
    public float hitRStoneDropUp;

    /// <summary>How well stones heal it.</summary>
    public float RStoneFactor = 1;

    /// <summary>States in force, those it resists, and those that the ground can't give it.</summary>
    public ulong buffState;
    public ulong resistState;
    public ulong resistTerrainState;

    /// <summary>States that it takes only so many times.</summary>
    public ulong limitBuffState;
    public int limitBuffStateMaxCount;
    public int limitBuffStateCurCount;

    /// <summary>The action, and its skill, of a plain attack.</summary>
    public int normalAction = 1;
    public int normalSkill;

    /// <summary>How its body looks; 0: as always.</summary>
    public int mode;

    /// <summary>Effects shown on its body: those wanted now, and those before the last change.</summary>
    public List<int> commonEffectIDList { get; } = [];

    public List<int> previousEffectIDList { get; } = [];

    public int barrier;

    /// <summary>What is shown while a barrier stands.</summary>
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
