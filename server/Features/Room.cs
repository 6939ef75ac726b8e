namespace Lanterns.Server;

/// <summary>A part of the game that opens when the player has got far enough. Once open, it stays open.</summary>
/// <param name="Switch">the switch that makes clients show it</param>
/// <param name="IsEarned">whether it opens now; checked at each login and after each victory</param>
internal sealed record Room(string Switch, Predicate<Call> IsEarned)
{
    public static Room AfterQuest(int quest, string name) => new(name, call => call.Player.QuestClear.Contains(quest));

    /// <param name="day">the player's first day is 1</param>
    public static Room FromLogin(int day, string name) => new(name, call => call.Player.Logins >= day);
}

internal sealed partial class Account
{
    /// <summary>The open ones, by their switches.</summary>
    public SortedSet<string> Rooms { get; set; } = [];
}
