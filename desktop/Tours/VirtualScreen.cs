using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Lanterns.Desktop.Tours;

/// <summary>A virtual screen, for taking pictures on a machine that has none.</summary>
internal sealed partial class VirtualScreen : IDisposable
{
    private readonly Process server;

    private VirtualScreen(Process server) => this.server = server;

    public static bool IsNeeded => OperatingSystem.IsLinux() && !Has("DISPLAY") && !Has("WAYLAND_DISPLAY");

    /// <summary>Null when the machine has a screen, or doesn't need one.</summary>
    /// <param name="outlastsWindows">
    /// for several windows, one after the other. Otherwise, it ends with the first, even if this program is killed.
    /// </param>
    /// <exception cref="IOException">There is no screen, and no virtual one could be started.</exception>
    public static VirtualScreen? StartIfNeeded(bool outlastsWindows = false)
    {
        if (!IsNeeded)
        {
            return null;
        }
        try
        {
            // It chooses a free display number by itself, and writes it to its output.
            Process server = Process.Start(new ProcessStartInfo(
                "Xvfb", ["-displayfd", "1", "-screen", "0", "640x480x24", "-nolisten", "tcp", .. outlastsWindows ? [] : new[] { "-terminate" }])
            {
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;
            string? number = server.StandardOutput.ReadLine();
            if (string.IsNullOrEmpty(number))
            {
                throw new IOException($"The virtual screen doesn't start: {server.StandardError.ReadToEnd()}");
            }
            // Native libraries read the process's own environment, of which .NET only has a copy.
            SetVariable("DISPLAY", $":{number}", 1);
            Environment.SetEnvironmentVariable("DISPLAY", $":{number}");
            return new(server);
        }
        catch (System.ComponentModel.Win32Exception)
        {
            throw new IOException("Pictures need a screen, or the package xvfb for a virtual one.");
        }
    }

    public void Dispose()
    {
        Environment.SetEnvironmentVariable("DISPLAY", null);
        server.Kill();
        server.WaitForExit();
        server.Dispose();
    }

    private static bool Has(string variable) => !string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetVariable(string name, string value, int overwrite);
}
