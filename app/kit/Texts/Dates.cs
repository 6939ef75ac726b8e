using System.Globalization;

namespace Lanterns.App;

/// <summary>Writes dates as the player's language does, whatever the device is set to.</summary>
public static class Dates
{
    /// <summary>"28 Dec", or "12/28".</summary>
    public static string Day(this DateTime time) => time.ToString(
        KZ_ProjectSetting.Instance.localization == KZ_Localization.English ? "d MMM" : "M/d", CultureInfo.InvariantCulture);

    /// <summary>"28 Dec 15:48", or "12/28 15:48".</summary>
    public static string DayAndTime(this DateTime time) =>
        string.Create(CultureInfo.InvariantCulture, $"{time.Day()} {time:HH:mm}");

    /// <summary>"2026-12-28", where the year matters.</summary>
    public static string DayOfYear(this DateTime time) => time.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    /// <summary>"2026-12-28 15:48", or "15:48 28-12-2026"; empty for a time that the tables don't have.</summary>
    /// <param name="isPage">on the page of a piece of news, where English puts the year first too</param>
    public static string OfNews(this DateTime time, bool isPage = false)
    {
        KZ_Localization language = KZ_ProjectSetting.Instance.localization;
        bool isYearFirst = language == KZ_Localization.Japanese || (isPage && language == KZ_Localization.English);
        return time == DateTime.MinValue ? ""
            : time.ToString(isYearFirst ? "yyyy-MM-dd HH:mm" : "HH:mm dd-MM-yyyy", CultureInfo.InvariantCulture);
    }
}
