using System.ComponentModel;
using System.Diagnostics;

namespace Lanterns.Desktop.Services;

/// <summary>Starts programs of the system, never through a shell.</summary>
internal static class SystemProgram
{
    /// <summary>Waits for its end when asked to. A program that isn't there does nothing.</summary>
    public static void Run(string name, IEnumerable<string> arguments, bool waits = false)
    {
        try
        {
            using var process = Process.Start(new ProcessStartInfo(name, arguments)
            {
                // A browser stays open and may write long after the game stopped listening, which would end it.
                RedirectStandardOutput = waits,
                RedirectStandardError = waits,
            });
            if (waits)
            {
                process?.WaitForExit(2000);
            }
        }
        catch (Win32Exception)
        {
            // Not every system has it.
        }
    }
}
