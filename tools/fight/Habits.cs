namespace Lanterns.FightTool;

/// <summary>What a player pays attention to.</summary>
[Flags]
internal enum Habits
{
    /// <summary>Uses skills as soon as they help.</summary>
    Skills = 1,

    /// <summary>Attacks healers and weak enemies first, instead of the nearest one.</summary>
    Targets = 2,

    /// <summary>
    /// Puts everybody on the right cell for their type and area skill, and moves them away from harmful ground and announced
    /// attacks.
    /// </summary>
    Places = 4,

    /// <summary>Chooses characters and targets by their elements.</summary>
    Elements = 8,

    /// <summary>Guards against strong attacks, heals in time and uses items.</summary>
    Care = 16,

    All = Skills | Targets | Places | Elements | Care,
}
