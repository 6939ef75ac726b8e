namespace Lanterns.Logic;

// A ship's skills, and their lasting effects.
public sealed partial class KZ_AirshipBattleAIClass
{
    /// <summary>Skills in higher slots aren't used automatically.</summary>
    private const int LastSlot = 4;

    /// <summary>The shortest time between two hits.</summary>
    private const float ShortestInterval = 0.1f;

    /// <summary>How far the skill in this slot is charged; at 1 it is ready.</summary>
    public float SlotSkillCharging(int slot) =>
        FindSlot(slot) is { define.coolDown: > 0 } skill ? 1 - (skill.cooldown / skill.define.coolDown) : 0;

    public KZ_AirShipSkillDefine? GetSkill(int slot) => FindSlot(slot)?.define;

    /// <returns>false if it isn't ready</returns>
    public bool SlotSkillButtonClick(int slot) => isReady && FireSlot(slot);

    /// <summary>Interrupts a skill that is being charged.</summary>
    public void BreakCharge()
    {
        for (int i = ModifyList.Count - 1; i >= 0; i--)
        {
            if (ModifyList[i] is KZ_AirshipSkillChargeModify)
            {
                ModifyList.RemoveAt(i);
            }
        }
    }

    public void AddModify(KZ_AirshipSkillBaseModify modify)
    {
        ModifyList.Add(modify);
        ValiFinalStat();
    }

    /// <summary>The icons of all active effects.</summary>
    public void GetButIcon(List<string> icons)
    {
        foreach (KZ_AirshipSkillBaseModify modify in ModifyList)
        {
            if (modify.define.battleIcon.Length > 0)
            {
                icons.Add(modify.define.battleIcon);
            }
            KZ_AirShipSkillModifier change = modify.define.modifier;
            Add(change.HP, "bufficon_hplimit_up", "bufficon_hplimit_down");
            Add(change.ATK, "bufficon_StrUp", "bufficon_StrDown");
            Add(change.DEF, "bufficon_DefUp", "bufficon_DefDown");
            Add(change.HEL, "bufficon_hel-up", "bufficon_hel-down");
        }

        void Add(float factor, string up, string down)
        {
            if (factor != 0)
            {
                icons.Add(factor > 0 ? up : down);
            }
        }
    }

    public void ProcessSkill(KZ_AirShipSkillDefine skill, int level)
    {
        int value = skill.type == AIRSHIP_SKILL_TYPE.NONE ? 0 : ValueOf(skill, level);
        fight.Tell?.Invoke($"{Name} {skill.type} {skill.id}: {value}");
        if (skill.pauseTime > 0)
        {
            fight.Perform(this, skill, value);
        }
        else
        {
            ProcessSkillType(skill, value, firstHit: true);
        }
    }

    /// <summary>Applies a skill once. Skills that pause the fight repeat this for each hit.</summary>
    internal void ProcessSkillType(KZ_AirShipSkillDefine skill, int value, bool firstHit)
    {
        if (firstHit)
        {
            fight.Look?.Act(this, skill);
        }
        if (skill.breakCharge && skill.type is AIRSHIP_SKILL_TYPE.ATTACK or AIRSHIP_SKILL_TYPE.BUFF)
        {
            Target.BreakCharge();
        }
        switch (skill.type)
        {
            case AIRSHIP_SKILL_TYPE.ATTACK:
                Shoot(skill, value);
                if (skill is { hit: >= 2, pauseTime: 0 })
                {
                    ModifyList.Add(new KZ_AirshipSkillAttackModify { define = skill, value = value, time = LengthOf(skill) });
                }
                break;
            case AIRSHIP_SKILL_TYPE.HEAL:
                Heal(skill, value);
                if (skill.hit >= 2)
                {
                    ModifyList.Add(new KZ_AirshipSkillBuffModify { define = skill, value = value, time = skill.time });
                }
                break;
            case AIRSHIP_SKILL_TYPE.BUFF when skill.target is KZ_SkillTargetType.SELF or KZ_SkillTargetType.ENEMY:
                (skill.target == KZ_SkillTargetType.SELF ? this : Target)
                    .AddModify(new KZ_AirshipSkillBuffModify { define = skill, stat = Change(skill.modifier, value), time = skill.time });
                break;
            case AIRSHIP_SKILL_TYPE.BARRIER when skill.target == KZ_SkillTargetType.SELF:
                ModifyList.Add(new KZ_AirshipSkillBarrierModify { define = skill, damage = value, time = skill.time });
                break;
            case AIRSHIP_SKILL_TYPE.CHARGE:
                ModifyList.Add(new KZ_AirshipSkillChargeModify { define = skill, skill = skill.chargeSkill, time = skill.time });
                break;
        }
    }

    /// <summary>Uses the skill even if a scene pauses the ships.</summary>
    internal bool FireSlot(int slot)
    {
        if (FindSlot(slot) is not { cooldown: <= 0 } skill)
        {
            return false;
        }
        skill.cooldown += skill.define.coolDown;
        ProcessSkill(skill.define, skill.level);
        return true;
    }

    private static KZ_LevelStat Change(KZ_AirShipSkillModifier factors, int value) => new()
    {
        HP = (int)(factors.HP * value),
        ATK = (int)(factors.ATK * value),
        DEF = (int)(factors.DEF * value),
        HEL = (int)(factors.HEL * value),
    };

    private static float IntervalOf(KZ_AirShipSkillDefine skill) => skill.hitTime > 0 ? skill.hitTime : ShortestInterval;

    /// <summary>How long its hits last.</summary>
    private static float LengthOf(KZ_AirShipSkillDefine skill) => skill.time > 0 ? skill.time : IntervalOf(skill) * skill.hit;

    private KZ_AirshipSkillStat? FindSlot(int slot)
    {
        foreach (KZ_AirshipSkillStat skill in SkillStatList.Values)
        {
            if (skill.define.slot == slot)
            {
                return skill;
            }
        }
        return null;
    }

    /// <summary>Levels beyond the last row count as the last one.</summary>
    private int ValueOf(KZ_AirShipSkillDefine skill, int level)
    {
        if (skill.rate.Count == 0)
        {
            return 0;
        }
        KZ_AirShipSkillStatRate rate = skill.rate[Math.Clamp(level, 0, skill.rate.Count - 1)];
        return Part(rate.HPRate, StatFinal.HP) + Part(rate.ATKRate, StatFinal.ATK)
            + Part(rate.DEFRate, StatFinal.DEF) + Part(rate.HELRate, StatFinal.HEL);

        static int Part(float rate, int stat) => rate > 0 ? (int)(rate * stat) : 0;
    }

    private void Shoot(KZ_AirShipSkillDefine skill, int value)
    {
        if (skill.delayTime > 0)
        {
            fight.Shoot(this, skill, value);
        }
    }

    private void Heal(KZ_AirShipSkillDefine skill, int value)
    {
        curHP = Math.Min(curHP + value, StatFinal.HP);
        fight.Look?.Heal(this, skill, value);
    }

    /// <summary>Enemies use at most one skill in each step. The player's skills wait for a tap.</summary>
    private void UpdateSkill(float seconds)
    {
        bool hasFired = false;
        foreach (KZ_AirshipSkillStat skill in SkillStatList.Values)
        {
            if (skill.define.slot > LastSlot || (skill.cooldown -= seconds) >= 0)
            {
                continue;
            }
            if (!isAuto || hasFired)
            {
                skill.cooldown = 0;
                continue;
            }
            hasFired = true;
            skill.cooldown += skill.define.coolDown;
            if (skill.define.type != AIRSHIP_SKILL_TYPE.CHARGE && skill.define.pauseTime > 0)
            {
                fight.Announce(this, skill.define, skill.level);
            }
            else
            {
                ProcessSkill(skill.define, skill.level);
            }
        }
    }

    private void UpdateBuffer(float seconds)
    {
        int charged = 0;
        bool hasEnded = false;
        // Effects that are added during this loop start in the next step.
        int count = ModifyList.Count;
        for (int i = 0; i < count; i++)
        {
            KZ_AirshipSkillBaseModify modify = ModifyList[i];
            float before = modify.time;
            modify.time = Math.Max(0, modify.time - seconds);
            if (modify.define.hit >= 2)
            {
                Repeat(modify, before);
            }
            else if (modify is KZ_AirshipSkillChargeModify { time: 0 } charge)
            {
                charged = charge.skill;
            }
            hasEnded |= modify.time == 0;
        }
        if (hasEnded)
        {
            ModifyList.RemoveAll(static modify => modify.time == 0);
            ValiFinalStat();
        }
        foreach (KZ_AirshipSkillStat skill in OtherSkillList)
        {
            if (charged != 0 && skill.define.id == charged)
            {
                fight.Announce(this, skill.define, 0);
                break;
            }
        }
    }

    /// <summary>Repeats an attack or healing when its next hit is due.</summary>
    private void Repeat(KZ_AirshipSkillBaseModify modify, float before)
    {
        KZ_AirShipSkillDefine skill = modify.define;
        float length = modify is KZ_AirshipSkillAttackModify ? LengthOf(skill) : skill.time, interval = IntervalOf(skill);
        int now = (int)((length - modify.time) / interval);
        if (now <= (int)((length - before) / interval) || now >= skill.hit)
        {
            return;
        }
        switch (modify)
        {
            case KZ_AirshipSkillAttackModify attack:
                Shoot(skill, attack.value);
                break;
            case KZ_AirshipSkillBuffModify { value: > 0 } heal:
                Heal(skill, heal.value);
                break;
        }
    }
}
