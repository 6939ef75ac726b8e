using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.FightTool;

/// <summary>Uses the ship's skills like a person, with a short reaction time.</summary>
internal sealed class Helmsman(AirshipFight fight, ShipHabits habits, RandomSource random)
{
    private const int Slots = 4;

    /// <summary>The range of reaction times in seconds, and the longest extra delay of an inattentive player.</summary>
    private const float Quickest = 0.3f, Slowest = 1.2f, Forgets = 8;

    /// <summary>
    /// The share of life below which to heal, and the seconds before a strong attack at which to use a barrier.
    /// </summary>
    private const float Hurt = 0.8f, Close = 2;

    /// <summary>How often a charge goes unnoticed.</summary>
    private const float Overlooked = 0.15f;

    private readonly float[] seen = new float[Slots + 1], delay = new float[Slots + 1];
    private KZ_AirshipSkillChargeModify? looked;
    private bool isAway;

    private KZ_AirshipSkillChargeModify? Threat => fight.Enemy.ModifyList.OfType<KZ_AirshipSkillChargeModify>().FirstOrDefault();

    /// <summary>Whether the enemy has charged attacks.</summary>
    private bool Threatens => fight.Enemy.OtherSkillList.Count > 0;

    /// <summary>Whether a skill that breaks the charge will be ready again in time.</summary>
    private bool CanBreak => habits.HasFlag(ShipHabits.Breaking) && fight.Airship.SkillStatList.Values.Any(static skill =>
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
                (seen[slot], delay[slot]) = (0, random.Between(Quickest, Slowest) + (habits.HasFlag(ShipHabits.Late) ? random.Between(0, Forgets) : 0));
            }
            else if ((seen[slot] += AirshipFight.StepSeconds) >= delay[slot])
            {
                fight.Press(slot);
            }
        }
    }

    private bool Wants(KZ_AirShipSkillDefine skill)
    {
        if (skill.breakCharge && habits.HasFlag(ShipHabits.Breaking) && Threatens)
        {
            return Threat != null && !isAway;
        }
        if (!habits.HasFlag(ShipHabits.Timing))
        {
            return true;
        }
        return skill.type switch
        {
            AIRSHIP_SKILL_TYPE.HEAL => fight.Airship.curHP < Hurt * fight.Airship.StatFinal.HP,
            AIRSHIP_SKILL_TYPE.BARRIER or AIRSHIP_SKILL_TYPE.BUFF when skill.modifier.ATK <= 0 => !Threatens || IsStruckSoon || CanBreak,
            // Attacks, and what strengthens them.
            _ => !IsShielded,
        };
    }

    private bool IsShielded => fight.Enemy.ModifyList.Exists(static one => one is KZ_AirshipSkillBarrierModify { damage: > 0 });

    private bool IsStruckSoon => Threat is { time: < Close } || fight.Scenes.Exists(scene => scene.Ship == fight.Enemy)
        || fight.Shots.Exists(shot => shot.From == fight.Enemy && shot.Value > fight.Airship.StatFinal.HP / 8);
}
