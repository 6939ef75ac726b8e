namespace Lanterns.FightTool;

/// <summary>What somebody who touches the ship's skills thinks of.</summary>
[Flags]
internal enum Hands
{
    /// <summary>Touches each skill as soon as it is ready.</summary>
    Quick = 0,

    /// <summary>Keeps it for when it is worth most.</summary>
    Timing = 1,

    /// <summary>Stops who gathers strength.</summary>
    Breaking = 2,

    /// <summary>Crews the ship for the element that the enemies are weak to.</summary>
    Elements = 4,
    All = Timing | Breaking | Elements,
}
