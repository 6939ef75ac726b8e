using System.Text.Json.Serialization;

namespace Lanterns.Server;

/// <content>Events that repeat: feasts, in which quests bring points, and hunts. Each has its own file.</content>
internal sealed partial class Tables
{
    public IEnumerable<Occasion> Feasts => Occasions("KZ_PointEvent");

    public IEnumerable<Occasion> Hunts => Occasions("KZ_RaidEvent");

    public IReadOnlyList<PointPrize> PointPrizes(int feast) => List<PointPrize>($"KZ_PointEvent{feast}", "gift");

    public IReadOnlyList<PlacePrize> PlacePrizes(int feast) => List<PlacePrize>($"KZ_PointEvent{feast}", "rankGift");

    public IReadOnlyList<KillPrize> KillPrizes(int hunt) => List<KillPrize>($"KZ_RaidEvent{hunt}", "gift");

    /// <summary>The characters who bring more points in a feast, and by which share.</summary>
    public IReadOnlyDictionary<int, double> PointFriends(int feast) => Whole<OccasionFile>($"KZ_PointEvent{feast}").Char;

    /// <summary>The feast's own quests.</summary>
    public IEnumerable<int> FeastQuests(int feast) => List<FeastButton>($"KZ_PointEvent{feast}", "button").Select(static button => button.QuestId);

    private IEnumerable<Occasion> Occasions(string file) => Enumerable.Range(1, int.MaxValue - 1)
        .Select(number => Whole<OccasionFile>($"{file}{number}").Event).TakeWhile(static occasion => occasion.EventId > 0);

    private sealed record OccasionFile
    {
        public Occasion Event { get; init; } = new();

        public Dictionary<int, double> Char { get; init; } = [];
    }

    private sealed record FeastButton(int QuestId);
}

/// <summary>A feast or a hunt. It takes place at the same time for all players.</summary>
internal sealed record Occasion
{
    /// <summary>How long before its start it is announced, unless another one is still on.</summary>
    public static readonly TimeSpan Ahead = TimeSpan.FromDays(1);

    public int EventId { get; init; }

    public Rhythm? Runs { get; init; }

    public Milestone After { get; init; } = new();

    /// <summary>The announcement on the day before.</summary>
    public Text? Eve { get; init; }

    public Meeting Meet { get; init; } = new();

    /// <summary>
    /// The one that is on or about to begin; null if there is none, or the player hasn't got far enough.
    /// </summary>
    public static Season? Next(Call call, IEnumerable<Occasion> all) => all.Where(occasion => occasion.IsFor(call.Player))
        .Select(occasion => occasion.At(call.Now) ?? occasion.At(call.Now + Ahead))
        .OfType<Season>().OrderBy(static season => season.Begin).FirstOrDefault();

    public bool IsFor(Account player) =>
        player.Logins >= After.Logins && (After.Quest == 0 || player.QuestClear.Contains(After.Quest));

    public bool IsTomorrow(DateTimeOffset now) => At(now) == null && At(now + Ahead) != null;

    public Season? At(DateTimeOffset now) => Runs?.At(now) is { } run ? new(EventId, Seconds(run.Start), Seconds(run.End)) : null;

    private static long Seconds(DateTime time) => new DateTimeOffset(time, TimeSpan.Zero).ToUnixTimeSeconds();

    /// <summary>
    /// How often players meet a boss: the chance in percent for each stamina spent, and the stamina after which it is
    /// certain.
    /// </summary>
    internal sealed record Meeting(int Each = 2, int Surely = 50);

    /// <summary>How far a player must have got.</summary>
    internal sealed record Milestone(int Logins = 0, int Quest = 0);
}

/// <summary>One run of a feast or a hunt.</summary>
/// <param name="Event">the occasion's id; 0 for none</param>
/// <param name="Begin">in seconds since 1970</param>
internal sealed record Season(int Event = 0, long Begin = 0, long End = 0)
{
    /// <summary>For how many seconds it can still be looked at afterwards, to see the results.</summary>
    private const long Afterglow = 2 * 24 * 60 * 60;

    public bool IsOn(Call call) => Begin <= call.Seconds && call.Seconds < End;

    /// <summary>For sample accounts: a season of the same event that is on now, whatever the calendar says.</summary>
    public Season Around(IEnumerable<Occasion> all, DateTimeOffset now) => Event == 0 ? this
        : all.FirstOrDefault(one => one.EventId == Event)?.At(now)
            ?? new(Event, now.AddDays(-4).ToUnixTimeSeconds(), now.AddDays(3).ToUnixTimeSeconds());

    /// <summary>Adds it to a reply. Clients can't know the times from files, which are baked only once.</summary>
    public void Tell(Call call, string kind)
    {
        bool isAnnounced = Begin <= (call.Now + Occasion.Ahead).ToUnixTimeSeconds();
        call.Reply[kind + "ID"] = isAnnounced && call.Seconds < End + Afterglow ? Event : 0;
        call.Reply[kind + "StartTime"] = TableTime.Write(DateTimeOffset.FromUnixTimeSeconds(Begin).UtcDateTime);
        call.Reply[kind + "EndTime"] = TableTime.Write(DateTimeOffset.FromUnixTimeSeconds(End).UtcDateTime);
    }
}

/// <summary>The present for a number of points.</summary>
internal sealed record PointPrize : Reward
{
    [JsonPropertyName("cd")]
    public int Points { get; init; }
}

/// <summary>The present for a number of felled bosses.</summary>
internal sealed record KillPrize : Reward
{
    public int Kill { get; init; }

    /// <summary>A title for a month; 0 for none.</summary>
    public int PlayerTitle { get; init; }
}

/// <summary>
/// The present for everybody between two places in a feast's ranking: special tickets, and for the best a title.
/// </summary>
internal sealed record PlacePrize(int Begin, int End, int GachaEx, int GachaExCount, int PlayerTitle);
