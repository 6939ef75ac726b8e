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
}
