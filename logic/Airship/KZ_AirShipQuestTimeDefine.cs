using System.Globalization;

namespace Lanterns.Logic;

/// <summary>A period in which a voyage is available. Conditions that aren't set don't matter.</summary>
public sealed class KZ_AirShipQuestTimeDefine
{
    private const int Day = 86400;

    private static readonly JsonFields<KZ_AirShipQuestTimeDefine> Fields = new()
    {
        { "startTime", static (time, value) => time.startTime = value.Word },
        { "endTime", static (time, value) => time.endTime = value.Word },
        { "week", static (time, value) => time.week = value.Int },
        { "startHour", static (time, value) => time.startHour = value.Word },
        { "endHour", static (time, value) => time.endHour = value.Word },
    };

    /// <summary>As "d-M-yyyy H:m:s".</summary>
    public string startTime = "";
    public string endTime = "";

    /// <summary>The weekday, starting with 0 for Sunday; -1 for any.</summary>
    public int week = -1;

    /// <summary>As "H:m:s".</summary>
    public string startHour = "";
    public string endHour = "";

    /// <returns>null if it isn't an array</returns>
    public static List<KZ_AirShipQuestTimeDefine>? ParseAll(Json list) =>
        list.IsArray ? [.. list.Objects.Select(static json => Fields.Read(json, new()))] : null;

    /// <summary>The seconds until each of its conditions ends. Empty if it isn't available, or never ends.</summary>
    public IEnumerable<int> GetEnds(DateTime now)
    {
        int second = (int)now.TimeOfDay.TotalSeconds;
        if ((startTime.Length > 0 && now < ServerTime.Read(startTime)) || (endTime.Length > 0 && now > ServerTime.Read(endTime))
            || (week >= 0 && week != (int)now.DayOfWeek)
            || (startHour.Length > 0 && second < SecondOf(startHour)) || (endHour.Length > 0 && second > SecondOf(endHour)))
        {
            yield break;
        }
        if (endTime.Length > 0)
        {
            yield return (int)Math.Min(int.MaxValue, (ServerTime.Read(endTime) - now).TotalSeconds);
        }
        if (week >= 0)
        {
            yield return Day - second;
        }
        if (endHour.Length > 0)
        {
            yield return SecondOf(endHour) - second;
        }
    }

    private static int SecondOf(string hour) =>
        DateTime.TryParseExact(hour, "H:m:s", CultureInfo.InvariantCulture, DateTimeStyles.None, out DateTime time)
            ? (int)time.TimeOfDay.TotalSeconds
            : 0;
}
