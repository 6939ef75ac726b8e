using System.Numerics;

namespace Lanterns.Server;

/// <summary>
/// The days on which something has happened: for each month, such as 202612, a bit a day. A clock may go back and forth, and still
/// each date counts once.
/// </summary>
internal sealed class DayBook : SortedDictionary<int, uint>
{
    public bool Has(DateOnly day) => (this.GetValueOrDefault(MonthOf(day)) & BitOf(day)) != 0;

    /// <returns>false when it was written down before</returns>
    public bool Add(DateOnly day)
    {
        bool isNew = !Has(day);
        this[MonthOf(day)] = this.GetValueOrDefault(MonthOf(day)) | BitOf(day);
        return isNew;
    }

    /// <summary>How many days of that month are written down.</summary>
    public int CountInMonth(DateOnly day) => BitOperations.PopCount(this.GetValueOrDefault(MonthOf(day)));

    private static int MonthOf(DateOnly day) => (day.Year * 100) + day.Month;

    private static uint BitOf(DateOnly day) => 1u << (day.Day - 1);
}
