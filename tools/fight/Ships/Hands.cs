namespace Lanterns.FightTool;

/// <summary>What somebody who touches the ship's skills thinks of.</summary>
[Flags]
internal enum Hands
{
    /// <summary>Touches each skill as soon as it is ready.</summary>
    Quick = 0,

    /// <summary>Keeps each skill for when it is worth most, not only the one that stops who gathers strength.</summary>
    Timing = 1,

    /// <summary>Stops who gathers strength.</summary>
    Breaking = 2,

    /// <summary>Crews the ship for the element that the enemies are weak to.</summary>
    Elements = 4,
    All = Timing | Breaking | Elements,

    /// <summary>Looks at the ships, and forgets for some time that a skill is ready.</summary>
    Late = 8,
}
