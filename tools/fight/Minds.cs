namespace Lanterns.FightTool;

/// <summary>What a player gives thought to.</summary>
[Flags]
internal enum Minds
{
    /// <summary>Calls on skills as soon as they help.</summary>
    Skills = 1,

    /// <summary>Fells healers and the weakened first, not whoever is nearest.</summary>
    Targets = 2,

    /// <summary>Knows who belongs in front and where area skills work, and carries people away from bad ground and announced blows.</summary>
    Places = 4,

    /// <summary>Lets everybody strike where their element is strong, and brings such people.</summary>
    Elements = 8,

    /// <summary>Guards before a great blow, heals before it is too late, uses things.</summary>
    Care = 16,

    All = Skills | Targets | Places | Elements | Care,
}
