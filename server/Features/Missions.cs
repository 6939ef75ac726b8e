using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Small achievements that begin again on Mondays. For each day some are drawn.</summary>
internal sealed class Missions : Feature
{
    private const int DrawnADay = 2;

    public override IEnumerable<string> Switches => ["dailyAchievementEnabled"];

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_daily_achievements_ids", GetDrawn);
        verbs.Ask("reset_daily_achievements", GetFresh);
    }

    /// <summary>Nobody has to ask for a new week. However a clock goes back and forth, each week comes once.</summary>
    public static void Refresh(Call call)
    {
        Account player = call.Player;
        DateOnly monday = MondayOf(call.Now);
        if (player.MissionWeek == monday)
        {
            return;
        }
        if (player.MissionWeek != default)
        {
            player.MissionWeeks.Add(player.MissionWeek); // Older accounts know only the last one.
        }
        if (player.MissionWeeks.Add(monday))
        {
            HashSet<int> missions = [.. All(call).Select(static row => row.Id)];
            player.Feats.RemoveAll(feat => missions.Contains(feat.Id));
            player.Missions = [.. All(call).Where(static row => row.Random != 0).GroupBy(static row => row.Time.Weekday)
                .SelectMany(day => Draw(day, call.Chance)).Select(static row => row.Id)];
            player.DeedsBeforeWeek = new(player.CountedDeeds());
        }
        player.MissionWeek = monday;
    }

    private static IEnumerable<AchievementRow> All(Call call) =>
        call.Tables.Achievements.Values.Where(static row => row.IsMission);

    private static IEnumerable<AchievementRow> Draw(IEnumerable<AchievementRow> day, Func<double> chance) =>
        day.OrderBy(_ => chance()).Take(DrawnADay);

    private static DateOnly MondayOf(DateTimeOffset now)
    {
        var today = DateOnly.FromDateTime(now.UtcDateTime);
        return today.AddDays(-(((int)today.DayOfWeek + 6) % 7));
    }

    /// <summary>Clients count seven days from the time that they are told, and then ask again.</summary>
    private static void GetDrawn(Call call)
    {
        Refresh(call);
        call.Reply["UID"] = call.Player.Uid;
        call.Reply["timestamp"] = new DateTimeOffset(MondayOf(call.Now), default, default).ToUnixTimeSeconds();
        call.Reply["achievements"] = new JsonArray(Json.Numbers(call.Player.Missions));
    }

    /// <summary>Names all that stand at nothing: whoever missed the last answer hears the same again.</summary>
    private static void GetFresh(Call call)
    {
        Refresh(call);
        call.Reply["UID"] = call.Player.Uid;
        call.Reply["timestamp"] = call.Seconds;
        call.Reply["achievements"] = Json.Numbers(
            All(call).Select(static row => row.Id).Except(call.Player.Feats.Where(static feat => feat.Count > 0).Select(static feat => feat.Id)));
    }
}

internal sealed partial class Account
{
    /// <summary>The Monday since which the missions count.</summary>
    public DateOnly MissionWeek { get; set; }

    /// <summary>The Mondays of all weeks that had theirs.</summary>
    public DayBook MissionWeeks { get; set; } = [];

    /// <summary>Those that were drawn for this week, by their ids.</summary>
    public SortedSet<int> Missions { get; set; } = [];
}
