namespace Lanterns.Server;

/// <summary>
/// A great beast in one of its weeks. Its remaining life is computed from the time, which decides how hard the captains
/// of the house have struck, and from the players' saved damage: it also loses life while nobody is playing, and falls
/// at one exact moment.
/// </summary>
internal sealed class Beast
{
    private const long Hour = 3600, Week = 168 * Hour;

    /// <summary>A Monday.</summary>
    private const long FirstWeek = 4 * 24 * Hour;

    /// <summary>
    /// The share of its life that the house takes until it leaves. A player who comes on two of its days has to manage
    /// the rest, even with fuel for only one voyage on each: see <see cref="GreatBeasts"/>.
    /// </summary>
    private const double HouseShare = 0.89;

    /// <summary>
    /// How unevenly the captains of the house strike: half do less than the first, and one in ten does more than the
    /// second. Only the ratio matters.
    /// </summary>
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
        players = call.Transaction.FindScores(ScoreName);
        houseTotal = House.Known.Sum(captain => (long)Points(captain, End));
        Moment = Math.Clamp(call.Player.BeastHunt.Now(call), Begin, End);
        if (LifeAt(Moment) == 0)
        {
            FindFall();
        }
        Life = LifeAt(Moment);
    }

    /// <summary>The number of its week.</summary>
    public long Number { get; }

    public BeastTurnRow Turn { get; }

    public BeastRow Row { get; }

    public long Begin { get; }

    public long End { get; }

    /// <summary>The current time; if it has left or fallen, the time when it did.</summary>
    public long Moment { get; private set; }

    /// <summary>How much life it has left.</summary>
    public long Life { get; }

    public bool IsOver => Life == 0 || Moment == End;

    private string ScoreName => $"beast {Number}";

    /// <returns>null if it hasn't come yet, or there is none</returns>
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

    /// <summary>Sunday noon of the week to which a time belongs.</summary>
    public static long SundayNoon(long time) => FirstWeek + (WeekOf(time) * Week) + (156 * Hour);

    /// <summary>Everybody who has struck it and their damage, the highest first.</summary>
    public IEnumerable<(int Uid, long Damage)> Strikers => House.Known.Select(captain => (captain.Uid, Damage: DamageOf(captain, Moment)))
        .Concat(players).Where(static one => one.Damage > 0).OrderByDescending(static one => one.Damage);

    /// <summary>Saves the player's total damage.</summary>
    public void Keep(Call call, long damage) => call.Transaction.KeepScore(ScoreName, call.Player.Uid, damage);

    private int Points(HouseCaptain captain, long time) => Routine.Points(captain.Uid, Begin, End, time, Middle, Tenth);

    private long DamageOf(HouseCaptain captain, long time) =>
        houseTotal == 0 ? 0 : (long)(Row.Hp * HouseShare * Points(captain, time) / houseTotal);

    private long LifeAt(long time) => Math.Max(0,
        Row.Hp - House.Known.Sum(captain => DamageOf(captain, time)) - players.Sum(static one => one.Damage));

    /// <summary>
    /// Sets <see cref="Moment"/> to the first second at which it had no life left. Nobody can have struck it since.
    /// </summary>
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

internal sealed partial class Transaction
{
    /// <summary>All real players' scores in a ranking.</summary>
    public List<(int Uid, long Points)> FindScores(string ranking) => RunAll(
        static row => (row.GetInt32(0), row.GetInt64(1)), "SELECT uid, points FROM score WHERE board = $1", ranking);
}
