using System.ComponentModel;
using System.Diagnostics;

namespace Lanterns.Desktop.Services;

/// <summary>Starts programs of the system, never through a shell.</summary>
internal static class SystemProgram
{
    /// <summary>
    /// Starts a program, and waits for its end if asked to. Does nothing if the program isn't installed.
    /// </summary>
    public static void Run(string name, IEnumerable<string> arguments, bool waits = false)
    {
        try
        {
            using var process = Process.Start(new ProcessStartInfo(name, arguments)
            {
                // Not for a browser: it stays open, and writing to a pipe that nobody reads any more would end it.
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
            // The program isn't installed.
        }
    }
}
