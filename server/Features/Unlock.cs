namespace Lanterns.Server;

/// <summary>When a feature is unlocked for a player. Once open, it stays open.</summary>
/// <param name="Switch">the feature's switch, which makes clients show it</param>
/// <param name="IsEarned">whether it opens now; checked at each login and after each victory</param>
internal sealed record Unlock(string Switch, Predicate<Call> IsEarned)
{
    public static Unlock AfterQuest(int quest, string name) => new(name, call => call.Player.QuestClear.Contains(quest));

    /// <param name="day">the player's first day is 1</param>
    public static Unlock FromLogin(int day, string name) => new(name, call => call.Player.Logins >= day);
}

internal sealed partial class Account
{
    /// <summary>The unlocked features, by their switches.</summary>
    public SortedSet<string> Rooms { get; set; } = [];
}
