namespace Lanterns.Server;

/// <summary>A part of the game that each captain finds in their own time. Once found, it stays.</summary>
/// <param name="Switch">by which clients show it</param>
/// <param name="IsEarned">asked at each login, and after each quest that was won</param>
internal sealed record Room(string Switch, Predicate<Call> IsEarned)
{
    public static Room AfterQuest(int quest, string name) => new(name, call => call.Player.QuestClear.Contains(quest));

    /// <param name="day">the first is 1</param>
    public static Room FromLogin(int day, string name) => new(name, call => call.Player.Logins >= day);
}

internal sealed partial class Account
{
    /// <summary>Those that have been found, by their switches.</summary>
    public SortedSet<string> Rooms { get; set; } = [];
}
