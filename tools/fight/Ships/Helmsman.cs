using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.FightTool;

/// <summary>Touches the skills as a player does: a moment after there is a reason to.</summary>
internal sealed class Helmsman(AirshipFight fight, Hands hands, RandomSource random)
{
    private const int Slots = 4;

    /// <summary>Seconds from seeing to touching, and for how many more somebody forgets to look.</summary>
    private const float Quickest = 0.3f, Slowest = 1.2f, Forgets = 8;

    /// <summary>Life at which healing is worth it, and the seconds before a great blow at which a barrier is.</summary>
    private const float Hurt = 0.8f, Close = 2;

    /// <summary>Sometimes one looks elsewhere.</summary>
    private const float Overlooked = 0.15f;

    private readonly float[] seen = new float[Slots + 1], delay = new float[Slots + 1];
    private KZ_AirshipSkillChargeModify? looked;
    private bool isAway;

    private KZ_AirshipSkillChargeModify? Threat => fight.Enemy.ModifyList.OfType<KZ_AirshipSkillChargeModify>().FirstOrDefault();

    /// <summary>It gathers strength again and again.</summary>
    private bool Threatens => fight.Enemy.OtherSkillList.Count > 0;

    /// <summary>What stops it will be ready again in time.</summary>
    private bool CanBreak => hands.HasFlag(Hands.Breaking) && fight.Airship.SkillStatList.Values.Any(static skill =>
        skill.define.breakCharge && skill.cooldown < skill.define.coolDown / 2);

    public void Step()
    {
        if (Threat != looked)
        {
            (looked, isAway) = (Threat, random.Between(0, 1) < Overlooked);
        }
        for (int slot = 1; slot <= Slots; slot++)
        {
            bool wants = fight.Airship.SlotSkillCharging(slot) >= 1 && Wants(fight.Airship.GetSkill(slot)!);
            if (!wants)
            {
                (seen[slot], delay[slot]) = (0, random.Between(Quickest, Slowest) + (hands.HasFlag(Hands.Late) ? random.Between(0, Forgets) : 0));
            }
            else if ((seen[slot] += AirshipFight.StepSeconds) >= delay[slot])
            {
                fight.Press(slot);
            }
        }
    }

    private bool Wants(KZ_AirShipSkillDefine skill)
    {
        if (skill.breakCharge && hands.HasFlag(Hands.Breaking) && Threatens)
        {
            return Threat != null && !isAway;
        }
        if (!hands.HasFlag(Hands.Timing))
        {
            return true;
        }
        return skill.type switch
        {
            AIRSHIP_SKILL_TYPE.HEAL => fight.Airship.curHP < Hurt * fight.Airship.StatFinal.HP,
            AIRSHIP_SKILL_TYPE.BARRIER or AIRSHIP_SKILL_TYPE.BUFF when skill.modifier.ATK <= 0 => !Threatens || IsStruckSoon || CanBreak,
            // A blow, or what makes blows stronger.
            _ => !IsShielded,
        };
    }

    private bool IsShielded => fight.Enemy.ModifyList.Exists(static one => one is KZ_AirshipSkillBarrierModify { damage: > 0 });

    private bool IsStruckSoon => Threat is { time: < Close } || fight.Scenes.Exists(scene => scene.Ship == fight.Enemy)
        || fight.Shots.Exists(shot => shot.From == fight.Enemy && shot.Value > fight.Airship.StatFinal.HP / 8);
}
