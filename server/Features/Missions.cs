using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Small achievements that start again every Monday. Some of them are drawn at random for each day.</summary>
internal sealed class Missions : Feature
{
    /// <summary>How many are drawn for each day, besides those that everybody has.</summary>
    private const int DrawnADay = 2;

    public override IEnumerable<string> Switches => ["dailyAchievementEnabled"];

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_daily_achievements_ids", GetDrawn);
        verbs.Ask("reset_daily_achievements", GetFresh);
    }

    /// <summary>Starts a new week if it is time, or goes back to one that has started before if the clock was ahead.</summary>
    public static void Refresh(Call call)
    {
        Account player = call.Player;
        DateOnly monday = MondayOf(call.Now);
        if (player.MissionWeek == monday)
        {
            return;
        }
        player.DeedsBeforeWeek = new(player.CountedDeeds());
        HashSet<int> missions = [.. All(call).Select(static row => row.Id)];
        ILookup<bool, Feat> feats = player.Feats.ToLookup(feat => missions.Contains(feat.Id));
        MissionState week = player.OtherMissions.Turn(new([.. feats[true]], player.Missions), player.MissionWeek.DayNumber, monday.DayNumber)
            ?? new([], [.. All(call).Where(static row => row.Random != 0).GroupBy(static row => row.Time.Weekday)
                .SelectMany(day => Draw(day, call.Chance)).Select(static row => row.Id)]);
        week.Feats.ForEach(static feat => feat.Before = feat.Count);
        (player.MissionWeek, player.Missions, player.Feats) = (monday, week.Drawn, [.. feats[false], .. week.Feats]);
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

    /// <summary>Clients ask again seven days after the time in this reply.</summary>
    private static void GetDrawn(Call call)
    {
        Refresh(call);
        call.Reply["UID"] = call.Player.Uid;
        call.Reply["timestamp"] = new DateTimeOffset(MondayOf(call.Now), default, default).ToUnixTimeSeconds();
        call.Reply["achievements"] = new JsonArray(Json.Numbers(call.Player.Missions));
    }

    /// <summary>
    /// Lists all missions without any progress, not only those that were just reset: the last reply may have been lost.
    /// </summary>
    private static void GetFresh(Call call)
    {
        Refresh(call);
        call.Reply["UID"] = call.Player.Uid;
        call.Reply["timestamp"] = call.Seconds;
        call.Reply["achievements"] = Json.Numbers(
            All(call).Select(static row => row.Id).Except(call.Player.Feats.Where(static feat => feat.Count > 0).Select(static feat => feat.Id)));
    }
}

/// <param name="Feats">the progress with that week's missions</param>
/// <param name="Drawn">the ids of the random ones</param>
internal sealed record MissionState(List<Feat> Feats, SortedSet<int> Drawn);

internal sealed partial class Account
{
    /// <summary>The Monday on which the current missions started.</summary>
    public DateOnly MissionWeek { get; set; }

    /// <summary>Other weeks, by the number of their Monday.</summary>
    public Periods<MissionState> OtherMissions { get; set; } = [];

    /// <summary>The ids of the random ones that were drawn for this week.</summary>
    public SortedSet<int> Missions { get; set; } = [];
}
