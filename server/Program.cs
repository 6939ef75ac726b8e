using System.Runtime.InteropServices;
using Lanterns.Server;

// server [--port N] [--data DIR] [--content DIR] [--festival yes]
string? Option(string name) => Array.IndexOf(args, name) is >= 0 and int i && i + 1 < args.Length ? args[i + 1] : null;

using var server = GameServer.Start(new()
{
    Port = int.Parse(Option("--port") ?? "8080"),
    Data = Option("--data") ?? "out/server",
    Content = Option("--content") ?? "baked",
    IsFestival = Option("--festival") == "yes",
});
Console.WriteLine($"The server listens at {server.Url}. Ctrl+C ends it.");

using var end = new ManualResetEventSlim();
using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
end.Wait();

void Stop(PosixSignalContext signal)
{
    signal.Cancel = true;
    end.Set();
}
