namespace Lanterns.Server;

/// <summary>
/// Counts what players have really done, by kinds of achievements. Clients report their own counts, which can't be
/// higher than these.
/// </summary>
internal sealed class Deeds : Feature
{
    /// <param name="what">the quest, enemy or the like, for achievements that ask for certain ones</param>
    public static void Count(Call call, AchievementKind kind, int count = 1, int what = 0)
    {
        Missions.Refresh(call); // First, as the week's missions only count what is done from their start on.
        SortedDictionary<string, int> done = call.Player.CountedDeeds();
        done[Name(kind, what)] = Account.Sum(done.GetValueOrDefault(Name(kind, what)), count);
    }

    /// <summary>The highest count that is possible, for kinds that the server counts.</summary>
    public static int Most(Call call, AchievementRow row, Feat feat)
    {
        Account player = call.Player;
        SortedDictionary<string, int> done = player.CountedDeeds();
        IEnumerable<string> names = row.Cd.Id.Length == 0 ? [Name(row.Type, 0)] : row.Cd.Id.Distinct().Select(id => Name(row.Type, id));
        long count = names.Sum(name => (long)done.GetValueOrDefault(name)
            - (row.IsMission ? player.DeedsBeforeWeek.GetValueOrDefault(name) : 0));
        return (int)Math.Min(int.MaxValue, feat.Before + count);
    }

    public override void EnterQuest(Call call, QuestRow quest)
    {
        Account player = call.Player;
        if (player.Sortie.Helper is not 0 and int helper)
        {
            Count(call, player.Friends.Contains(helper) ? AchievementKind.FriendsHelp : AchievementKind.StrangersHelp);
        }
        // All enemies of a quest count, even if the player is defeated.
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
    /// <summary>
    /// Counts by <see cref="Lanterns.Server.Deeds.Name"/>. Null in accounts that are older than this.
    /// </summary>
    public SortedDictionary<string, int>? Deeds { get; set; }

    /// <summary>The same at the beginning of this week.</summary>
    public SortedDictionary<string, int> DeedsBeforeWeek { get; set; } = [];

    /// <summary>Older accounts keep the counts that they already had.</summary>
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
