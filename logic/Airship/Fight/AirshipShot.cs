namespace Lanterns.Logic;

/// <summary>On its way from one ship to the other.</summary>
public sealed class AirshipShot
{
    public KZ_AirshipBattleAIClass From { get; private set; } = null!;

    public KZ_AirShipSkillDefine Skill { get; private set; } = null!;

    /// <summary>What it takes before the other ship's defence.</summary>
    public int Value { get; private set; }

    /// <summary>Seconds until it leaves.</summary>
    public float Delay { get; private set; }

    /// <summary>Seconds that it still flies.</summary>
    public float Left { get; private set; }

    /// <summary>How much of its way lies behind it, from 0 to 1.</summary>
    public float Progress => Skill.hitMoveTime > 0 ? Math.Clamp(1 - (Left / Skill.hitMoveTime), 0, 1) : 1;

    /// <summary>Most wait while a scene is shown. Those of great skills are the scene.</summary>
    private bool Goes => Skill.pauseTime > 0 || From.isReady;

    private bool Flies => Skill.hitMove is not (AIRSHIP_SKILL_HIT_TYPE.OFFSET or AIRSHIP_SKILL_HIT_TYPE.OFFSET_RAMDON);

    internal void Begin(KZ_AirshipBattleAIClass from, KZ_AirShipSkillDefine skill, int value)
    {
        (From, Skill, Value, Delay) = (from, skill, value, skill.delayTime);
        Left = Flies ? skill.hitMoveTime : 0;
    }

    /// <returns>it is there</returns>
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
