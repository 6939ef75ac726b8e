namespace Lanterns.App;

/// <summary>The icons of the races.</summary>
internal static class Races
{
    private static readonly IReadOnlyList<string> Signs =
    [
        "human", "elf", "beast", "dragon", "spirit", "machine", "undead", "mer", "bird", "giant", "fairy", "slime",
    ];

    /// <summary>Null for a race without an icon.</summary>
    public static Picture? SignOf(int race) =>
        race > 0 && race <= Signs.Count ? Game.Current.Layouts.PictureOf(Signs[race - 1]) : null;
}
