namespace Lanterns.Logic;

public enum AirshipSceneKind
{
    /// <summary>The player's captain shows up, and then the skill comes.</summary>
    CutIn,

    /// <summary>The sky goes dark: the enemy's skill is coming.</summary>
    Announced,

    /// <summary>A great skill, while both ships stand still.</summary>
    Skill,
}

/// <summary>Something that both ships wait for. Each holds its own pause, which ends with it at the latest.</summary>
public sealed class AirshipScene
{
    public AirshipSceneKind Kind { get; internal set; }

    public KZ_AirshipBattleAIClass Ship { get; internal set; } = null!;

    public KZ_AirShipSkillDefine Skill { get; internal set; } = null!;

    /// <summary>Seconds since it began.</summary>
    public float Time { get; internal set; }

    internal int Level { get; set; }

    /// <summary>Of a great skill: what each hit takes, how many are to come, and the target's life when it began.</summary>
    internal int Value { get; set; }

    internal int Hits { get; set; }

    internal int LifeBefore { get; set; }

    /// <summary>When something happens next, in its own time, and how much of its pause is left then.</summary>
    internal float Next { get; set; }

    internal float Rest { get; set; }

    internal int Stage { get; set; }
}
