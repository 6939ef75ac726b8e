namespace Lanterns.Logic;

/// <summary>A shot on its way to the other ship.</summary>
public sealed class AirshipShot
{
    public KZ_AirshipBattleAIClass From { get; private set; } = null!;

    public KZ_AirShipSkillDefine Skill { get; private set; } = null!;

    /// <summary>The damage before the target's defence.</summary>
    public int Value { get; private set; }

    /// <summary>The seconds until it is fired.</summary>
    public float Delay { get; private set; }

    /// <summary>The remaining seconds of its flight.</summary>
    public float Left { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float Progress => Skill.hitMoveTime > 0 ? Math.Clamp(1 - (Left / Skill.hitMoveTime), 0, 1) : 1;

    /// <summary>Scenes pause all shots except those of the skill that is shown.</summary>
    private bool Goes => Skill.pauseTime > 0 || From.isReady;

    private bool Flies => Skill.hitMove is not (AIRSHIP_SKILL_HIT_TYPE.OFFSET or AIRSHIP_SKILL_HIT_TYPE.OFFSET_RAMDON);

    internal void Begin(KZ_AirshipBattleAIClass from, KZ_AirShipSkillDefine skill, int value)
    {
        (From, Skill, Value, Delay) = (from, skill, value, skill.delayTime);
        Left = Flies ? skill.hitMoveTime : 0;
    }

    /// <returns>true if it has landed</returns>
    internal bool Step(float seconds)
    {
        if (Goes)
        {
            float rest = Math.Max(0, seconds - Delay);
            Delay = Math.Max(0, Delay - seconds);
            Left = Math.Max(0, Left - rest);
        }
        return Delay <= 0 && Left <= 0;
    }
}
