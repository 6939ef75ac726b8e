using System.Globalization;

namespace Lanterns.Ordeal.Career;

/// <summary>Shows what each activity yields for the time spent on it, and how much players lack who never do it.</summary>
internal static class ActivityTable
{
    private const int Weeks = 4, DaysOfWeek = 7;

    private static readonly (string Name, Func<Purse, int> What)[] Sorts =
    [
        ("money", static purse => purse.Money), ("food", static purse => purse.Food), ("stones", static purse => purse.Stones),
        ("tickets", static purse => purse.Tickets), ("points", static purse => purse.Points), ("materials", static purse => purse.Materials),
    ];

    /// <param name="left">the activities to try without; each takes as long as all careers once more</param>
    /// <param name="play">plays one career per seed, without the named activity if there is one</param>
    public static void Print(IReadOnlyList<string> left, Func<string?, IReadOnlyList<Chronicle>> play)
    {
        IReadOnlyList<Chronicle> whole = play(null);
        Console.WriteLine("               minutes a day, by weeks      coins   food     stones a day, by weeks    | without it: strength   money left   dull days");
        Console.WriteLine("                                             a minute");
        foreach (string? activity in whole.SelectMany(static one => one.Ledger.Activities).Union(left).Distinct().Order().Prepend(null))
        {
            Ledger.Entry[] all = [.. whole.Select(one => one.Ledger.Sum(activity))];
            double minutes = all.Sum(static one => one.Seconds) / 60;
            Console.Write($"{activity ?? "all",-12}{ByWeeks(static entry => entry.Seconds / 60)}   "
                + Show($"{all.Sum(static one => one.Gain.Money) / minutes,8:0}{all.Sum(static one => one.Gain.Food) / minutes,7:0}   ")
                + ByWeeks(static entry => entry.Gain.StonesWorth));
            IReadOnlyList<Chronicle> without = activity == null ? whole : left.Contains(activity) ? play(activity) : [];
            double strength = (without.Sum(static one => one.Strength) / whole.Sum(static one => one.Strength)) - 1;
            Console.WriteLine(without.Count == 0 ? "" : Show(
                $"   |{100 * strength,20:+0.0;-0.0;0} %{without.Max(static one => one.Money),13}{without.Average(static one => one.Dull),12:0.0}"));

            string ByWeeks(Func<Ledger.Entry, double> what) => string.Concat(Enumerable.Range(0, Weeks)
                .Select(week => Show($"{whole.Average(one => what(one.Ledger.Sum(activity, week))) / DaysOfWeek,6:0.0}")));
        }

        Console.WriteLine("\nwhat comes a day, by weeks");
        foreach ((string name, Func<Purse, int> what) in Sorts)
        {
            Console.WriteLine($"{name,-12}" + string.Concat(Enumerable.Range(0, Weeks)
                .Select(week => Show($"{whole.Average(one => what(one.Ledger.Sum(week: week).Gain)) / DaysOfWeek,9:0.0}"))));
        }

        static string Show(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
    }
}
