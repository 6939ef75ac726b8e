namespace Lanterns.Content.Figures;

/// <summary>What a part of a creature is: it decides how the part moves.</summary>
public enum Role
{
    Body,
    Head,

    /// <summary>Keeps its foot on the ground while the body breathes.</summary>
    Leg,
    Arm,
    Wing,
    Tail,

    /// <summary>Hangs or stands loosely: cloth, flames, tentacles, leaves.</summary>
    Loose,

    /// <summary>Doesn't move by itself.</summary>
    Fixed,
}
