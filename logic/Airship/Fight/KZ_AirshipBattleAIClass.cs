namespace Lanterns.Logic;

/// <summary>One of the two ships in a fight: what it is worth, what it does by itself, and what it takes.</summary>
public sealed partial class KZ_AirshipBattleAIClass(AirshipFight fight, int shipType)
{
    /// <summary>With so much defence a blow takes half.</summary>
    public const float DEF_BASE = 20000;

    /// <summary>However much defence it has lost, no blow is more than ten times as hard.</summary>
    private const float LeastGuard = 0.1f;

    private const float Weak = 0.7f, Strong = 1.3f, Same = 0.85f;

    /// <summary>By the blow's element, then by the ship's. Where nothing stands nothing changes.</summary>
    private static readonly float[,] Elements =
    {
        { 1, 1, 1, 1, 1, 1 },
        { 1, Same, Weak, Strong, 1, 1 },
        { 1, Strong, Same, Weak, 1, 1 },
        { 1, Weak, Strong, Same, 1, 1 },
        { 1, 1, 1, 1, Same, Strong },
        { 1, 1, 1, 1, Strong, Same },
    };

    /// <summary>What it is worth, and what with everything that strengthens or weakens it now.</summary>
    public KZ_LevelStat Stat;
    public KZ_LevelStat StatFinal;
    public int curHP;

    /// <summary>What it is weak and strong against; 0: none.</summary>
    public int Element;

    /// <summary>Seconds until its next action.</summary>
    public float CoolDown;

    /// <summary>The place of the last one.</summary>
    public int Action = -1;

    /// <summary>It uses its skills by itself.</summary>
    public bool isAuto;

    /// <summary>1 is the player's, -1 the enemy's.</summary>
    public int ShipType { get; } = shipType;

    /// <summary>What it does in turn.</summary>
    public List<KZ_AirshipSkillStat> ActionList { get; } = [];

    public Dictionary<int, KZ_AirshipSkillStat> SkillStatList { get; } = [];

    /// <summary>What only comes when it has gathered strength.</summary>
    public List<KZ_AirshipSkillStat> OtherSkillList { get; } = [];

    /// <summary>What skills have left on it.</summary>
    public List<KZ_AirshipSkillBaseModify> ModifyList { get; } = [];

    public KZ_AirshipBattleAIClass Target => this == fight.Airship ? fight.Enemy : fight.Airship;

    internal string Name => ShipType > 0 ? "P" : "E";

    public bool isReady => fight.IsOn && !fight.IsPaused;

    /// <summary>A scene is shown, for which both ships wait.</summary>
    public bool IsPaused => fight.IsPaused;

    public void SetStat(KZ_LevelStat stat)
    {
        Stat = stat;
        curHP = stat.HP;
    }

    public void AddAction(KZ_AirShipSkillDefine define, int level) => ActionList.Add(Make(define, level));

    /// <summary>A skill that is already there gives way.</summary>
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

    /// <summary>The element that strikes hardest at another; 0: none.</summary>
    public static int StrongAgainst(int element) =>
        Enumerable.Range(0, Elements.GetLength(0)).FirstOrDefault(own => Elements[own, element] == Strong);

    /// <summary>Takes a blow.</summary>
    /// <returns>what was left of it behind defence and barriers</returns>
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
