namespace Lanterns.Server;

/// <summary>
/// What players have really done here, by kinds of achievements. Clients count for themselves, and tell; nobody can have done more
/// than this.
/// </summary>
internal sealed class Deeds : Feature
{
    /// <param name="what">which quest, enemy or the like, where achievements ask for certain ones</param>
    public static void Count(Call call, AchievementKind kind, int count = 1, int what = 0)
    {
        Missions.Refresh(call); // The week's missions ask for what was done since.
        SortedDictionary<string, int> done = call.Player.CountedDeeds();
        done[Name(kind, what)] = Account.Sum(done.GetValueOrDefault(Name(kind, what)), count);
    }

    /// <summary>The most that can be true of something that the server counts.</summary>
    public static int Most(Call call, AchievementRow row, Feat feat)
    {
        Account player = call.Player;
        SortedDictionary<string, int> done = player.CountedDeeds();
        IEnumerable<string> names = row.Cd.Id.Length == 0 ? [Name(row.Type, 0)] : row.Cd.Id.Distinct().Select(id => Name(row.Type, id));
        long count = names.Sum(name => (long)done.GetValueOrDefault(name)
            - (row.IsMission ? player.DeedsBeforeWeek.GetValueOrDefault(name) : 0));
        // Stamina is reported before it is spent.
        double due = row.Type == AchievementKind.Stamina ? player.StaminaNow(call) : 0;
        return (int)Math.Min(int.MaxValue, feat.Before + count + due);
    }

    public override void EnterQuest(Call call, QuestRow quest)
    {
        Account player = call.Player;
        if (player.Sortie.Helper is not 0 and int helper)
        {
            Count(call, player.Friends.Contains(helper) ? AchievementKind.FriendsHelp : AchievementKind.StrangersHelp);
        }
        // Whoever waits in a quest counts, even after a defeat.
        foreach (int enemy in call.Reply["section"]!.AsArray().SelectMany(static section => section!["enemy"]!.AsArray())
            .Select(static enemy => (int)enemy!["id"]!))
        {
            Count(call, AchievementKind.Enemies);
            Count(call, AchievementKind.CertainEnemies, what: enemy);
        }
    }

    public override void WinQuest(Call call, QuestRow quest, Spoils spoils)
    {
        Count(call, AchievementKind.Victories);
        Count(call, AchievementKind.CertainVictories, what: quest.Id);
        Count(call, AchievementKind.QuestMoney, spoils.Money);
    }

    public static string Name(AchievementKind kind, int what = 0) => what == 0 ? $"{(int)kind}" : $"{(int)kind} {what}";
}

internal sealed partial class Account
{
    /// <summary>By the numbers of their kinds, and of what it was done with. Empty in accounts from before there were any.</summary>
    public SortedDictionary<string, int>? Deeds { get; set; }

    /// <summary>The same as this week began.</summary>
    public SortedDictionary<string, int> DeedsBeforeWeek { get; set; } = [];

    /// <summary>What older accounts were told to have done stands.</summary>
    public SortedDictionary<string, int> CountedDeeds()
    {
        if (Deeds == null)
        {
            Feats.ForEach(static feat => feat.Before = feat.Count);
            Deeds = [];
        }
        return Deeds;
    }
}
