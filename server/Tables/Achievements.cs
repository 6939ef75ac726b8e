using System.Text.Json;

namespace Lanterns.Server;

/// <summary>An achievement during one of the times at which it is offered.</summary>
internal sealed record AchievementRow
{
    public int Id { get; init; }

    /// <summary>The achievement that has to be completed before.</summary>
    public int Depend { get; init; }

    public AchievementKind Type { get; init; }

    public AchievementGoal Cd { get; init; } = new();

    public Reward? Reward { get; init; }

    public int Stamina { get; init; }

    public int FreeGacha { get; init; }

    public int PlayerTitle { get; init; }

    /// <summary>Not 0: it is one of those of which some are drawn for each day.</summary>
    public double Random { get; init; }

    public string Subject { get; init; } = "";

    public string SubjectJp { get; init; } = "";

    public string SubjectSc { get; init; } = "";

    public string SubjectEn { get; init; } = "";

    public AchievementTime Time { get; init; } = new();

    public Text Title => new(Subject, SubjectJp, SubjectSc, SubjectEn);

    /// <summary>It starts again each week.</summary>
    public bool IsMission => Time.Weekday >= 0;
}

/// <summary>The kinds that the server counts as well. For all others it believes the client.</summary>
internal enum AchievementKind
{
    Logins = 1,
    Rank = 2,
    Characters = 3,
    Victories = 4,
    Friends = 5,
    FriendsHelp = 6,
    Enemies = 7,
    CertainEnemies = 9,
    Achievements = 10,
    Quests = 11,
    CertainVictories = 12,
    Meals = 13,
    StrangersHelp = 16,
    FriendLanterns = 17,
    Lanterns = 18,
    Evolutions = 19,
    QuestMoney = 20,
    FriendRequests = 23,
    AreaSkills = 24,
    Level = 25,
    Trades = 26,
    TradesForMoney = 27,
    TradesForPoints = 28,
    Ways = 29,
    CertainWays = 30,
    Stamina = 31,
    Farewells = 32,
}

internal sealed record AchievementGoal
{
    public int[] Id { get; init; } = [];

    public int Count { get; init; }
}

internal sealed record AchievementTime
{
    public string? Start { get; init; }

    public string? End { get; init; }

    public int V { get; init; }

    /// <summary>
    /// The weekday on which it counts, from 0 for Sunday; 7 for the whole week; -1 if it isn't weekly.
    /// </summary>
    public int Weekday { get; init; } = -1;
}

internal sealed record AchievementBlock(JsonElement Time, IReadOnlyList<AchievementRow> Data)
{
    /// <summary>All achievements, once for each time at which they are offered.</summary>
    public IEnumerable<AchievementRow> Rows =>
        from time in Time.ValueKind == JsonValueKind.Array ? Time.EnumerateArray().ToArray() : [Time]
        let read = time.Deserialize<AchievementTime>(Json.Tables)!
        from row in Data
        select row with { Time = read };
}

internal sealed partial class Tables
{
    private static readonly string[] AchievementFiles =
    [
        "KZ_AchievementsDefine", "KZ_AchievementsCharLimit", "KZ_AchievementsTimeLimit", "KZ_AchievementsEvent",
        "KZ_AchievementsDaily",
    ];

    public IReadOnlyDictionary<(int Id, int Version), AchievementRow> Achievements =>
        (IReadOnlyDictionary<(int, int), AchievementRow>)loaded.GetOrAdd("achievements", _ => AchievementFiles
            .SelectMany(file => List<AchievementBlock>(file, "schedule")).SelectMany(static block => block.Rows)
            .GroupBy(static row => (row.Id, row.Time.V)).ToDictionary(static rows => rows.Key, static rows => rows.First()));
}
