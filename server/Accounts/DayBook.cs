using System.Numerics;

namespace Lanterns.Server;

/// <summary>
/// The days on which something has happened: one bit for each day, by month, such as 202612. Each date counts only
/// once, even if the clock is set back and forth.
/// </summary>
internal sealed class DayBook : SortedDictionary<int, uint>
{
    public bool Has(DateOnly day) => (this.GetValueOrDefault(MonthOf(day)) & BitOf(day)) != 0;

    /// <returns>false if it was already there</returns>
    public bool Add(DateOnly day)
    {
        bool isNew = !Has(day);
        this[MonthOf(day)] = this.GetValueOrDefault(MonthOf(day)) | BitOf(day);
        return isNew;
    }

    /// <summary>How many days of this day's month are in it.</summary>
    public int CountInMonth(DateOnly day) => BitOperations.PopCount(this.GetValueOrDefault(MonthOf(day)));

    private static int MonthOf(DateOnly day) => (day.Year * 100) + day.Month;

    private static uint BitOf(DateOnly day) => 1u << (day.Day - 1);
}
