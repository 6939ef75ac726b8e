using Lanterns.FightTool;

namespace Lanterns.Ordeal.Career;

/// <summary>A kind of player, with their habits.</summary>
/// <param name="Habits">what they pay attention to in fights</param>
/// <param name="RaisesRarest">levels up the rarest characters first, even if they won't be useful for long</param>
/// <param name="EatsFruits">uses stamina fruits to go on playing</param>
/// <param name="Every">plays every day (1), every second day (2), and so on</param>
internal sealed record Kind(string Name, Habits Habits, bool RaisesRarest = false, bool EatsFruits = false, int Every = 1)
{
    public static Kind Usual { get; } = new("usual", Habits.All);

    public static IReadOnlyList<Kind> All { get; } =
    [
        new("fan", Habits.All, RaisesRarest: true, EatsFruits: true),
        Usual,
        new("tapper", Habits.Targets | Habits.Places),
        new("guest", Habits.All, Every: 2),
    ];
}
