using System.Globalization;

namespace Lanterns.Server;

/// <summary>Times as the tables write them, "24-12-2026 18:0:0".</summary>
internal static class TableTime
{
    /// <summary>One that can't be read is the beginning of time.</summary>
    public static DateTime Read(string? text) =>
        DateTime.TryParseExact(text, "d-M-yyyy H:m:s", CultureInfo.InvariantCulture, default, out DateTime time)
            ? time
            : DateTime.MinValue;
}
