using Lanterns.Desktop;
using Lanterns.Platform;
using Lanterns.Server;

namespace Lanterns.Ordeal;

/// <summary>
/// Several players keep buying packs, while their games and the server are killed at any moment and answers get lost. Whatever
/// was paid for must arrive exactly once.
/// </summary>
internal sealed class Purchases : IDisposable
{
    public const string Seller = "sell-for-ever";

    private const int Players = 6;

    private readonly string root = Directory.CreateTempSubdirectory("lanterns-purchases").FullName;

    /// <summary>
    /// Below the range of ports for outgoing connections: otherwise a game could take the port of the dead server.
    /// </summary>
    private readonly string address = $"http://127.0.0.1:{Random.Shared.Next(20_000, 30_000)}";
    private readonly Device[] devices;

    private int gamesEnded, serversEnded;

    private Purchases() => devices = [.. Enumerable.Range(1, Players).Select(i => new Device(Path.Combine(root, $"device{i}")))];

    public static int Run(int count)
    {
        using var purchases = new Purchases();
        purchases.PlayInPeace();
        purchases.Storm(count);
        purchases.PlayInPeace();
        Console.WriteLine($"{purchases.gamesEnded} games ended, {purchases.devices.Sum(static device => device.HalfWritten)} of them in " +
            $"the middle of a file, and {purchases.serversEnded} times the server");
        return purchases.devices.Count(static device => !device.IsRight()) == 0 ? 0 : 1;
    }

    /// <summary>Runs the server. Unless everything is calm, it loses or garbles some answers.</summary>
    public static int Sell(string[] task)
    {
        Victim.DieWithTheOther();
        using var server = GameServer.Start(new()
        {
            Port = new Uri(task[1]).Port,
            Data = Path.Combine(task[0], "server"),
            Content = Path.Combine(Start.RootFolder(), "baked"),
        });
        Console.WriteLine(server.Url);
        while (true)
        {
            Wait(400);
            if (!task.Contains(Buyer.Calm))
            {
                server.Mischief.Drop("in_app_purchase");
                Wait(400);
                server.Mischief.Garble("in_app_purchase");
            }
        }
    }

    public void Dispose() => Directory.Delete(root, recursive: true);

    /// <summary>Lets every player reach home and receive whatever is still on its way.</summary>
    private void PlayInPeace()
    {
        using Victim server = OpenServer(Buyer.Calm);
        Task.WaitAll([.. devices.Select(device => Task.Run(() =>
        {
            using var game = new Victim(Buyer.Task, device.Folder, address, Buyer.Calm);
            device.Listen(game);
        }))]);
    }

    private void Storm(int count)
    {
        var games = Task.WhenAll(devices.Select(device => Task.Run(() => KillGames(device))));
        while (!games.IsCompleted)
        {
            using Victim server = OpenServer();
            Wait(10_000);
            serversEnded++;
        }

        void KillGames(Device device)
        {
            while (Volatile.Read(ref gamesEnded) + Volatile.Read(ref serversEnded) < count)
            {
                using var game = new Victim(Buyer.Task, device.Folder, address);
                bool comesHome = Random.Shared.Next(10) > 0;
                if (!comesHome)
                {
                    game.KillWithin(2000);
                }
                device.Listen(game, () =>
                {
                    if (comesHome)
                    {
                        game.KillWithin(1000);
                    }
                });
                Interlocked.Increment(ref gamesEnded);
            }
        }
    }

    private Victim OpenServer(params string[] how)
    {
        var server = new Victim([Seller, root, address, .. how]);
        server.Read();
        return server;
    }

    private static void Wait(int most) => Thread.Sleep(Random.Shared.Next(most));
}
