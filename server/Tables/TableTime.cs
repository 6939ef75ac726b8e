using System.Globalization;

namespace Lanterns.Server;

/// <summary>Times as the tables write them, "24-12-2026 18:0:0".</summary>
internal static class TableTime
{
    private const string Form = "d-M-yyyy H:m:s";

    public static string Write(DateTime time) => time.ToString(Form, CultureInfo.InvariantCulture);

    /// <summary>One that can't be read is the beginning of time.</summary>
    public static DateTime Read(string? text) =>
        DateTime.TryParseExact(text, Form, CultureInfo.InvariantCulture, default, out DateTime time)
            ? time
            : DateTime.MinValue;
}
