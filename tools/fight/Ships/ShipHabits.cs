namespace Lanterns.FightTool;

/// <summary>What a player pays attention to when using the ship's skills.</summary>
[Flags]
internal enum ShipHabits
{
    /// <summary>Uses each skill as soon as it is ready.</summary>
    Quick = 0,

    /// <summary>Saves every skill for the best moment, not only the one that breaks charges.</summary>
    Timing = 1,

    /// <summary>Saves skills that break charges for when the enemy is charging.</summary>
    Breaking = 2,

    /// <summary>Chooses the crew by the element that the enemies are weak against.</summary>
    Elements = 4,
    All = Timing | Breaking | Elements,

    /// <summary>Watches the fight, and notices late that a skill is ready.</summary>
    Late = 8,
}
