namespace Lanterns.Ordeal.Career;

/// <summary>Income, expenses and time of each room, by week.</summary>
internal sealed class Ledger
{
    private readonly Dictionary<(string Room, int Week), Entry> entries = [];
    private Entry now = new();

    public IEnumerable<string> Rooms => entries.Keys.Select(static key => key.Room).Distinct();

    /// <summary>The first is 0.</summary>
    public int Week { get; set; }

    public double Minutes => Sum().Seconds / 60;

    /// <summary>The total income so far.</summary>
    public Purse Gain => Sum().Gain;

    /// <summary>Counts everything from now on for this room.</summary>
    public void Enter(string room) =>
        now = entries.TryGetValue((room, Week), out Entry? known) ? known : entries[(room, Week)] = new();

    /// <summary>The money spent in a room.</summary>
    public int CostOf(string room) => Sum(room).Cost.Money;

    public void Add(Purse change)
    {
        now.Gain += change.Gain;
        now.Cost += (default(Purse) - change).Gain;
    }

    /// <summary>Adds the time that a person would need.</summary>
    public void Spend(double seconds) => now.Seconds += seconds;

    /// <summary>The sum of one room or all of them, in one week or all of them.</summary>
    public Entry Sum(string? room = null, int? week = null) => entries
        .Where(entry => (room ?? entry.Key.Room) == entry.Key.Room && (week ?? entry.Key.Week) == entry.Key.Week)
        .Aggregate(new Entry(), static (sum, entry) => new()
        {
            Seconds = sum.Seconds + entry.Value.Seconds,
            Gain = sum.Gain + entry.Value.Gain,
            Cost = sum.Cost + entry.Value.Cost,
        });

    public void Tell(int days)
    {
        Console.WriteLine($"{"a day",-14}{"minutes",8}{"money",9}{"",9}{"food",8}{"",8}{"stones",8}{"",7}{"tickets",8}{"",7}{"points",8}{"",7}{"materials",10}");
        foreach ((string name, Entry room) in Rooms.Select(name => (name, Sum(name))).OrderByDescending(static one => one.Item2.Gain.Money))
        {
            Console.WriteLine($"{name,-14}{room.Seconds / 60 / days,8:0.0}"
                + Pair(static purse => purse.Money, 9, 9, "0") + Pair(static purse => purse.Food, 8, 8, "0")
                + Pair(static purse => purse.Stones) + Pair(static purse => purse.Tickets)
                + Pair(static purse => purse.Points) + Pair(static purse => purse.Materials));

            string Pair(Func<Purse, int> what, int gainWidth = 8, int costWidth = 7, string format = "0.0") =>
                Show(what(room.Gain), gainWidth, format) + Show(-what(room.Cost), costWidth, format);

            string Show(int sum, int width, string format) =>
                (sum == 0 ? "" : ((double)sum / days).ToString(format, null)).PadLeft(width);
        }
    }

    internal sealed class Entry
    {
        public double Seconds { get; set; }

        public Purse Gain { get; set; }

        public Purse Cost { get; set; }
    }
}
