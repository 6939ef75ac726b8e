namespace Lanterns.Server;

/// <summary>
/// A great beast in one of its weeks. How it fares follows from the time, by which the captains of the house strike, and from what
/// was written down of the players: nobody has to be there for it to lose life, and it falls at one certain moment.
/// </summary>
internal sealed class Beast
{
    private const long Hour = 3600, Week = 168 * Hour;

    /// <summary>A Monday.</summary>
    private const long FirstWeek = 4 * 24 * Hour;

    /// <summary>
    /// What the house takes of its life until it leaves. Who comes on two of its days has to be able to do the rest, even when there was
    /// fuel for only one voyage on each: see <see cref="GreatBeasts"/>.
    /// </summary>
    private const double HouseShare = 0.89;

    /// <summary>Half the captains of the house do less than the first, and one in ten more than the second. Only their relation counts.</summary>
    private const int Middle = 1_000_000, Tenth = 2_500_000;

    private readonly List<(int Uid, long Damage)> players;
    private readonly long houseTotal;

    private Beast(Call call, long week, BeastTurnRow turn, BeastRow row)
    {
        (Number, Turn, Row) = (week, turn, row);
        long monday = FirstWeek + (week * Week);
        long[] hours = [.. Enumerable.Range(0, 168).Select(hour => monday + (hour * Hour))
            .Where(hour => turn.Time.Any(time => time.Holds(DateTimeOffset.FromUnixTimeSeconds(hour).UtcDateTime)))];
        (Begin, End) = hours.Length == 0 ? (monday, monday) : (hours[0], hours[^1] + Hour);
        players = call.Visit.FindScores(Board);
        houseTotal = House.Known.Sum(captain => (long)Points(captain, End));
        Moment = Math.Clamp(call.Player.BeastHunt.Now(call), Begin, End);
        if (LifeAt(Moment) == 0)
        {
            FindFall();
        }
        Life = LifeAt(Moment);
    }

    /// <summary>Of the week.</summary>
    public long Number { get; }

    public BeastTurnRow Turn { get; }

    public BeastRow Row { get; }

    public long Begin { get; }

    public long End { get; }

    /// <summary>Now; once it has gone or fallen, when it did.</summary>
    public long Moment { get; private set; }

    /// <summary>What is left of it.</summary>
    public long Life { get; }

    public bool IsOver => Life == 0 || Moment == End;

    private string Board => $"beast {Number}";

    /// <returns>nothing if it hasn't come yet, or nobody knows of any</returns>
    public static Beast? Find(Call call, long week)
    {
        IReadOnlyList<BeastTurnRow> turns = call.Tables.BeastTurns;
        if (turns.Count == 0 || turns[(int)(week % turns.Count)] is not { } turn || !call.Tables.Beasts.TryGetValue(turn.BossId, out BeastRow? row))
        {
            return null;
        }
        var beast = new Beast(call, week, turn, row);
        return beast.Begin <= call.Player.BeastHunt.Now(call) ? beast : null;
    }

    public static long WeekOf(long time) => (time - FirstWeek) / Week;

    /// <summary>Of the week to which a time belongs.</summary>
    public static long SundayNoon(long time) => FirstWeek + (WeekOf(time) * Week) + (156 * Hour);

    /// <summary>Who has struck it how hard, the hardest first.</summary>
    public IEnumerable<(int Uid, long Damage)> Strikers => House.Known.Select(captain => (captain.Uid, Damage: DamageOf(captain, Moment)))
        .Concat(players).Where(static one => one.Damage > 0).OrderByDescending(static one => one.Damage);

    /// <summary>Writes down what the player has done to it in all.</summary>
    public void Keep(Call call, long damage) => call.Visit.KeepScore(Board, call.Player.Uid, damage);

    private int Points(HouseCaptain captain, long time) => Routine.Points(captain.Uid, Begin, End, time, Middle, Tenth);

    private long DamageOf(HouseCaptain captain, long time) =>
        houseTotal == 0 ? 0 : (long)(Row.Hp * HouseShare * Points(captain, time) / houseTotal);

    private long LifeAt(long time) => Math.Max(0,
        Row.Hp - House.Known.Sum(captain => DamageOf(captain, time)) - players.Sum(static one => one.Damage));

    /// <summary>The first moment at which nothing was left. Nobody has struck it since.</summary>
    private void FindFall()
    {
        long before = Begin - 1;
        while (Moment - before > 1)
        {
            long middle = (before + Moment) / 2;
            (before, Moment) = LifeAt(middle) == 0 ? (before, middle) : (middle, Moment);
        }
    }
}

internal sealed partial class Visit
{
    /// <summary>All real players of a board.</summary>
    public List<(int Uid, long Points)> FindScores(string board) => RunAll(
        static row => (row.GetInt32(0), row.GetInt64(1)), "SELECT uid, points FROM score WHERE board = $1", board);
}
