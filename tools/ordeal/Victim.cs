using System.Diagnostics;

namespace Lanterns.Ordeal;

/// <summary>This program once more, with a task that has no end but death. It also dies when nobody is left to kill it.</summary>
internal sealed class Victim : IDisposable
{
    private readonly Process process;

    public Victim(params string[] task) => process = Process.Start(new ProcessStartInfo("dotnet", [Environment.GetCommandLineArgs()[0], .. task])
    {
        RedirectStandardInput = true,
        RedirectStandardOutput = true,
    })!;

    /// <summary>What it has to say next, or null when it has nothing more to say.</summary>
    public string? Read() => process.StandardOutput.ReadLine();

    /// <param name="most">milliseconds, of which chance takes as many as it likes</param>
    public void KillWithin(int most) => Task.Delay(Random.Shared.Next(most)).ContinueWith(_ => process.Kill());

    public void Dispose()
    {
        process.Kill();
        process.WaitForExit();
        process.Dispose();
    }

    /// <summary>For the victim itself.</summary>
    public static void DieWithTheOther() => Task.Run(static () =>
    {
        Console.In.ReadToEnd();
        Environment.Exit(1);
    });
}
