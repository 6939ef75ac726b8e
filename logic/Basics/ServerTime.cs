using System.Globalization;

namespace Lanterns.Logic;

/// <summary>The server's clock, by which events, news and banners come and go.</summary>
public static class ServerTime
{
    /// <summary>The device's own, until an account has heard of the server.</summary>
    public static DateTime Now => Game.Current.Clock.Now.AddSeconds(-(double)(KZ_GlobalData.instance?.serverTSOffset ?? 0));

    /// <param name="stamp">in seconds since 1970, as the server counts them</param>
    public static double SecondsSince(double stamp) => Math.Floor((Now - KZ_GlobalData.dateTimeZero).TotalSeconds) - stamp;

    /// <summary>Reads "d-M-yyyy H:m:s". What can't be read counts as the earliest time there is.</summary>
    public static DateTime Read(string? text) =>
        DateTime.TryParseExact(text, "d-M-yyyy H:m:s", CultureInfo.InvariantCulture, DateTimeStyles.None, out DateTime time)
            ? time : DateTime.MinValue;
}
