namespace Lanterns.Logic;

public enum AirshipSceneKind
{
    /// <summary>Shows the player's captain before a skill.</summary>
    CutIn,

    /// <summary>The sky turns dark before an enemy's charged skill.</summary>
    Announced,

    /// <summary>A skill that pauses both ships.</summary>
    Skill,
}

/// <summary>Something that pauses both ships. The pause ends with the scene at the latest.</summary>
public sealed class AirshipScene
{
    public AirshipSceneKind Kind { get; internal set; }

    public KZ_AirshipBattleAIClass Ship { get; internal set; } = null!;

    public KZ_AirShipSkillDefine Skill { get; internal set; } = null!;

    public float Time { get; internal set; }

    internal int Level { get; set; }

    /// <summary>For a skill: the damage of each hit, the remaining hits, and the target's life at the start.</summary>
    internal int Value { get; set; }

    internal int Hits { get; set; }

    internal int LifeBefore { get; set; }

    /// <summary>When the next event is due, in the scene's own time, and the rest of its pause after that.</summary>
    internal float Next { get; set; }

    internal float Rest { get; set; }

    internal int Stage { get; set; }
}
