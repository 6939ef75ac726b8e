using System.Runtime.InteropServices;

namespace Lanterns.Desktop.Services;

internal static class ThisDevice
{
    public static Device Read() => new(Model(), RuntimeInformation.OSDescription);

    /// <summary>Not the computer's name: that is often its owner's.</summary>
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
