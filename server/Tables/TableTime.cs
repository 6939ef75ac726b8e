using System.Globalization;

namespace Lanterns.Server;

/// <summary>Times as the tables write them, "24-12-2026 18:00:00".</summary>
internal static class TableTime
{
    private const string Form = "d-M-yyyy H:m:s", Written = "d-M-yyyy HH:mm:ss";

    public static string Write(DateTime time) => time.ToString(Written, CultureInfo.InvariantCulture);

    /// <summary>One that can't be read is the beginning of time.</summary>
    public static DateTime Read(string? text) =>
        DateTime.TryParseExact(text, Form, CultureInfo.InvariantCulture, default, out DateTime time)
            ? time
            : DateTime.MinValue;
}
