namespace Lanterns.Logic;

/// <summary>One of the two ships in a fight: its stats, its skills, and the damage that it takes.</summary>
public sealed partial class KZ_AirshipBattleAIClass(AirshipFight fight, int shipType)
{
    /// <summary>At this defence, damage is halved.</summary>
    public const float DEF_BASE = 20000;

    /// <summary>Reduced defence can at most multiply damage by ten.</summary>
    private const float LeastGuard = 0.1f;

    private const float Weak = 0.7f, Strong = 1.3f, Same = 0.85f;

    /// <summary>The factor for damage, by the element of the attack and of the target.</summary>
    private static readonly float[,] Elements =
    {
        { 1, 1, 1, 1, 1, 1 },
        { 1, Same, Weak, Strong, 1, 1 },
        { 1, Strong, Same, Weak, 1, 1 },
        { 1, Weak, Strong, Same, 1, 1 },
        { 1, 1, 1, 1, Same, Strong },
        { 1, 1, 1, 1, Strong, Same },
    };

    /// <summary>Its stats, without and with all active effects.</summary>
    public KZ_LevelStat Stat;
    public KZ_LevelStat StatFinal;
    public int curHP;

    /// <summary>The elements that it is weak and strong against; 0 if there is none.</summary>
    public int Element;

    /// <summary>The seconds until its next action.</summary>
    public float CoolDown;

    /// <summary>The index of its last action.</summary>
    public int Action = -1;

    /// <summary>It uses its skills automatically.</summary>
    public bool isAuto;

    /// <summary>1 for the player's ship, -1 for the enemy's.</summary>
    public int ShipType { get; } = shipType;

    /// <summary>The actions that it repeats in order.</summary>
    public List<KZ_AirshipSkillStat> ActionList { get; } = [];

    public Dictionary<int, KZ_AirshipSkillStat> SkillStatList { get; } = [];

    /// <summary>Skills that have to be charged first.</summary>
    public List<KZ_AirshipSkillStat> OtherSkillList { get; } = [];

    /// <summary>The active effects.</summary>
    public List<KZ_AirshipSkillBaseModify> ModifyList { get; } = [];

    public KZ_AirshipBattleAIClass Target => this == fight.Airship ? fight.Enemy : fight.Airship;

    internal string Name => ShipType > 0 ? "P" : "E";

    public bool isReady => fight.IsOn && !fight.IsPaused;

    /// <summary>A scene pauses both ships.</summary>
    public bool IsPaused => fight.IsPaused;

    public void SetStat(KZ_LevelStat stat)
    {
        Stat = stat;
        curHP = stat.HP;
    }

    public void AddAction(KZ_AirShipSkillDefine define, int level) => ActionList.Add(Make(define, level));

    /// <summary>Replaces the skill in this slot.</summary>
    public void AddSkill(int slot, KZ_AirShipSkillDefine define, int level) => SkillStatList[slot] = Make(define, level);

    public void AddOtherSkill(KZ_AirShipSkillDefine define, int level) => OtherSkillList.Add(Make(define, level));

    public void ValiFinalStat()
    {
        StatFinal = Stat;
        foreach (KZ_AirshipSkillBaseModify modify in ModifyList)
        {
            if (modify is KZ_AirshipSkillBuffModify buff)
            {
                StatFinal += buff.stat;
            }
        }
    }

    /// <summary>The element that does the most damage to another; 0 if there is none.</summary>
    public static int StrongAgainst(int element) =>
        Enumerable.Range(0, Elements.GetLength(0)).FirstOrDefault(own => Elements[own, element] == Strong);

    /// <summary>Takes damage.</summary>
    /// <returns>the damage after defence and barriers</returns>
    public int AddDamage(int attack, int element, bool isIgnoreDefense)
    {
        int damage = isIgnoreDefense ? attack : (int)(attack / Math.Max(LeastGuard, (StatFinal.DEF / DEF_BASE) + 1));
        damage = (int)(Math.Max(0, damage) * Elements[element, Element]);
        foreach (KZ_AirshipSkillBaseModify modify in ModifyList)
        {
            if (modify is KZ_AirshipSkillBarrierModify { damage: >= 1 } barrier)
            {
                barrier.damage -= damage;
                damage = Math.Max(0, -barrier.damage);
                barrier.time = barrier.damage < 0 ? 0 : barrier.time;
            }
        }
        curHP = Math.Max(curHP - damage, 0);
        return damage;
    }

    public void UpdateAI(float seconds)
    {
        if (isReady)
        {
            UpdateAction(seconds);
            UpdateSkill(seconds);
            UpdateBuffer(seconds);
        }
    }

    private static KZ_AirshipSkillStat Make(KZ_AirShipSkillDefine define, int level) =>
        new() { define = define, level = level, cooldown = define.coolDown };

    private void UpdateAction(float seconds)
    {
        CoolDown -= seconds;
        if (CoolDown > 0 || ActionList.Count == 0)
        {
            return;
        }
        Action = (Action + 1) % ActionList.Count;
        KZ_AirshipSkillStat action = ActionList[Action];
        CoolDown += action.define.coolDown;
        ProcessSkill(action.define, action.level);
    }
}
