using System.Runtime.InteropServices;

namespace Lanterns.Desktop.Services;

internal static class ThisDevice
{
    public static Device Read() => new(Model(), RuntimeInformation.OSDescription, Language());

    private static string Language()
    {
        // .NET's own CultureInfo needs a library that not every machine has.
        string locale = new[] { "LC_ALL", "LC_MESSAGES", "LANG" }.Select(Environment.GetEnvironmentVariable)
            .FirstOrDefault(static value => !string.IsNullOrEmpty(value)) ?? "";
        return locale switch
        {
            ['j', 'a', ..] => "jp",
            ['z', 'h', ..] => locale.Contains("TW") || locale.Contains("HK") || locale.Contains("Hant") ? "tc" : "sc",
            _ => "en",
        };
    }

    /// <summary>The computer's model. Not its name, which is often that of its owner.</summary>
    private static string Model()
    {
        const string Named = "/sys/devices/virtual/dmi/id/product_name";
        try
        {
            return File.Exists(Named) ? File.ReadAllText(Named).Trim() : $"PC ({RuntimeInformation.OSArchitecture})";
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return "PC";
        }
    }
}
