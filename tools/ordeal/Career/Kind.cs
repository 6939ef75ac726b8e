using Lanterns.FightTool;

namespace Lanterns.Ordeal.Career;

/// <summary>A kind of player, with their habits.</summary>
/// <param name="Habits">what they pay attention to in fights</param>
/// <param name="RaisesRarest">levels up the rarest characters first, even if they won't be useful for long</param>
/// <param name="EatsFruits">uses stamina fruits to go on playing</param>
/// <param name="BuysStamina">pays stones for stamina, as long as the quests that it allows bring more</param>
/// <param name="Every">plays every day (1), every second day (2), and so on</param>
/// <param name="OnlyEvenings">plays once a day, not twice</param>
/// <param name="IsQuick">uses the ship's skills at the right moment, not some seconds late</param>
/// <param name="ShipCrewDays">
/// for how many days the ship's crew stays where it is; 0 for players who assign it anew before each voyage
/// </param>
internal sealed record Kind(
    string Name, Habits Habits, bool RaisesRarest = false, bool EatsFruits = false, bool BuysStamina = false, int Every = 1,
    bool OnlyEvenings = false, bool IsQuick = false, int ShipCrewDays = 0)
{
    public static Kind Usual { get; } = new("usual", Habits.All);

    public static IReadOnlyList<Kind> All { get; } =
    [
        new("fan", Habits.All, RaisesRarest: true, EatsFruits: true, IsQuick: true),
        Usual,
        new("tapper", Habits.Targets | Habits.Places),
        new("guest", Habits.All, Every: 2),
        new("evening", Habits.All, OnlyEvenings: true),
        new("buyer", Habits.All, BuysStamina: true),
        new("settled", Habits.All, ShipCrewDays: 6),
    ];
}
