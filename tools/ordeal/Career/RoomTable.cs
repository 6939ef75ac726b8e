using System.Globalization;

namespace Lanterns.Ordeal.Career;

/// <summary>What each room brings for its minutes, and what a crew lacks whose captain never goes there.</summary>
internal static class RoomTable
{
    /// <param name="play">careers of all seeds, without a room if one is named</param>
    /// <param name="left">the rooms that are worth leaving out: each costs as many careers again</param>
    public static void Print(int days, IReadOnlyList<string> left, Func<string?, IReadOnlyList<Chronicle>> play)
    {
        IReadOnlyList<Chronicle> whole = play(null);
        Console.WriteLine("room          minutes  coins a minute  food a minute  stones a day   without it: strength, %  stones a day  days without news");
        Print("all", whole.Sum(static one => one.Ledger.Minutes), whole.Select(static one => one.Ledger.Gain), whole);
        foreach (string room in whole.SelectMany(static one => one.Ledger.Rooms.Keys).Union(left).Distinct().Order())
        {
            List<Ledger.Entry> entries = [.. whole.Select(one => one.Ledger.Rooms.GetValueOrDefault(room)).OfType<Ledger.Entry>()];
            Print(room, entries.Sum(static one => one.Seconds) / 60, entries.Select(static one => one.Gain), left.Contains(room) ? play(room) : []);
        }

        void Print(string room, double minutes, IEnumerable<Purse> gains, IReadOnlyList<Chronicle> without)
        {
            Purse gain = gains.Aggregate(default(Purse), static (sum, one) => sum + one);
            double evenings = days * whole.Count;
            Console.Write(string.Create(CultureInfo.InvariantCulture, $"{room,-14}{minutes / evenings,7:0.0}{gain.Money / minutes,16:0}"
                + $"{gain.Food / minutes,15:0}{gain.StonesWorth / evenings,14:0.0}"));
            Console.WriteLine(without.Count == 0 ? "" : string.Create(CultureInfo.InvariantCulture,
                $"{100 * ((without.Average(static one => one.Strength) / whole.Average(static one => one.Strength)) - 1),25:+0.0;-0.0}"
                + $"{without.Sum(static one => one.Ledger.Gain.StonesWorth) / evenings,14:0.0}{without.Average(static one => one.Dull),19:0.0}"));
        }
    }
}
