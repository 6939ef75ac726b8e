namespace Lanterns.Ordeal.Career;

/// <summary>Income, expenses and time of each activity, by week.</summary>
internal sealed class Ledger
{
    private readonly Dictionary<(string Activity, int Week), Entry> entries = [];
    private Entry now = new();

    public IEnumerable<string> Activities => entries.Keys.Select(static key => key.Activity).Distinct();

    /// <summary>The first is 0.</summary>
    public int Week { get; set; }

    public double Minutes => Sum().Seconds / 60;

    /// <summary>The total income so far.</summary>
    public Purse Gain => Sum().Gain;

    /// <summary>Counts everything from now on for this activity.</summary>
    public void Enter(string activity) =>
        now = entries.TryGetValue((activity, Week), out Entry? known) ? known : entries[(activity, Week)] = new();

    /// <summary>The money spent on an activity.</summary>
    public int CostOf(string activity) => Sum(activity).Cost.Money;

    public void Add(Purse change)
    {
        now.Gain += change.Gain;
        now.Cost += (default(Purse) - change).Gain;
    }

    /// <summary>Adds the time that a person would need.</summary>
    public void Spend(double seconds) => now.Seconds += seconds;

    /// <summary>The sum of one activity or all of them, in one week or all of them.</summary>
    public Entry Sum(string? activity = null, int? week = null) => entries
        .Where(entry => (activity ?? entry.Key.Activity) == entry.Key.Activity && (week ?? entry.Key.Week) == entry.Key.Week)
        .Aggregate(new Entry(), static (sum, entry) => new()
        {
            Seconds = sum.Seconds + entry.Value.Seconds,
            Gain = sum.Gain + entry.Value.Gain,
            Cost = sum.Cost + entry.Value.Cost,
        });

    public void Tell(int days)
    {
        Console.WriteLine($"{"a day",-14}{"minutes",8}{"money",9}{"",9}{"food",8}{"",8}{"stones",8}{"",7}{"tickets",8}{"",7}{"points",8}{"",7}{"materials",10}");
        foreach ((string name, Entry activity) in Activities.Select(name => (name, Sum(name))).OrderByDescending(static one => one.Item2.Gain.Money))
        {
            Console.WriteLine($"{name,-14}{activity.Seconds / 60 / days,8:0.0}"
                + Pair(static purse => purse.Money, 9, 9, "0") + Pair(static purse => purse.Food, 8, 8, "0")
                + Pair(static purse => purse.Stones) + Pair(static purse => purse.Tickets)
                + Pair(static purse => purse.Points) + Pair(static purse => purse.Materials));

            string Pair(Func<Purse, int> what, int gainWidth = 8, int costWidth = 7, string format = "0.0") =>
                Show(what(activity.Gain), gainWidth, format) + Show(-what(activity.Cost), costWidth, format);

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
