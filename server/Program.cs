/*
 * Reads the command line into ServerOptions, checks that the quest table exists, then runs a
 * GameServer until SIGINT or SIGTERM. The main thread sleeps on an event that the signal handler
 * sets, and leaving the block disposes the server. The exit code is 0 after a normal end or a call
 * for help, 2 for bad arguments and 1 if the start fails.
 */
using System.Runtime.InteropServices;
using Lanterns.Server;

const string Usage = """
    Usage: server [OPTION...]
      --port N         where games find it, 8080 if left out
      --data DIR       where it keeps the accounts, "out/server" if left out
      --content DIR    what was baked, "baked" if left out
      --festival yes   takes everybody for the player whom they name: never let others reach such a server
    """;

var options = new ServerOptions { Port = 8080, Data = "out/server", Content = "baked", Complain = Console.Error.WriteLine };
// Arguments are read in pairs, and a later one overrides an earlier one of the same name.
for (int i = 0; i < args.Length; i += 2)
{
    // A missing value becomes "", which no option accepts, so a lone "--port" shows the usage, as
    // does "--port 70000", which exceeds a ushort.
    string value = args.ElementAtOrDefault(i + 1) ?? "";
    ServerOptions? read = args[i] switch
    {
        "--port" when ushort.TryParse(value, out ushort port) => options with { Port = port },
        "--data" when value.Length > 0 => options with { Data = value },
        "--content" when value.Length > 0 => options with { Content = value },
        "--festival" when value == "yes" => options with { IsFestival = true },
        _ => null,
    };
    if (read == null)
    {
        Console.Error.WriteLine(Usage);
        return args[i] is "--help" or "-h" ? 0 : 2;
    }
    options = read;
}
// Without quests, newcomers couldn't begin, and who logs in would lose what is due.
string quests = Path.GetFullPath(Path.Combine(options.Content, "data", "KZ_QuestInfo.json"));
if (!File.Exists(quests))
{
    Console.Error.WriteLine($"The server can't start without {quests}. To bake it, run: dotnet run --project tools/content -c Release");
    return 1;
}
try
{
    using var server = GameServer.Start(options);
    Console.WriteLine($"The server listens at {server.Url}. Ctrl+C ends it. Its accounts are in {Path.GetFullPath(options.Data)}");

    // Disposal runs in reverse: first the signal handlers, then the event they set, and the server
    // last.
    using var end = new ManualResetEventSlim();
    using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
    using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
    end.Wait();
    return 0;

    void Stop(PosixSignalContext signal)
    {
        // Without this, the signal's default action would end the process before the server is
        // disposed.
        signal.Cancel = true;
        end.Set();
    }
}
catch (Exception error) when (error is IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine($"The server can't start. {error.Message}");
    return 1;
}
