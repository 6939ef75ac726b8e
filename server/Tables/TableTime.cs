using System.Globalization;

namespace Lanterns.Server;

/// <summary>Times in the format of the tables: "24-12-2026 18:00:00".</summary>
internal static class TableTime
{
    private const string Form = "d-M-yyyy H:m:s", Written = "d-M-yyyy HH:mm:ss";

    public static string Write(DateTime time) => time.ToString(Written, CultureInfo.InvariantCulture);

    /// <summary><see cref="DateTime.MinValue"/> if it can't be read.</summary>
    public static DateTime Read(string? text) =>
        DateTime.TryParseExact(text, Form, CultureInfo.InvariantCulture, default, out DateTime time)
            ? time
            : DateTime.MinValue;

    /// <summary>Whether a time lies between two others, both included. An empty one is no limit.</summary>
    public static bool IsBetween(string? start, string? end, DateTime time) =>
        (string.IsNullOrEmpty(start) || Read(start) <= time) && (string.IsNullOrEmpty(end) || time <= Read(end));
}
