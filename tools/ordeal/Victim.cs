using System.Diagnostics;

namespace Lanterns.Ordeal;

/// <summary>A child process of this program, which runs until it is killed. It also ends when its parent does.</summary>
internal sealed class Victim : IDisposable
{
    private readonly Process process;

    public Victim(params string[] task) => process = Process.Start(new ProcessStartInfo("dotnet", [Environment.GetCommandLineArgs()[0], .. task])
    {
        RedirectStandardInput = true,
        RedirectStandardOutput = true,
    })!;

    /// <summary>Its next line of output, or null at the end.</summary>
    public string? Read() => process.StandardOutput.ReadLine();

    /// <param name="most">the longest delay in milliseconds; the real one is random</param>
    public void KillWithin(int most) => Task.Delay(Random.Shared.Next(most)).ContinueWith(_ => process.Kill());

    public void Dispose()
    {
        process.Kill();
        process.WaitForExit();
        process.Dispose();
    }

    /// <summary>Called in the child process: ends it as soon as the parent is gone.</summary>
    public static void DieWithTheOther() => Task.Run(static () =>
    {
        Console.In.ReadToEnd();
        Environment.Exit(1);
    });
}
