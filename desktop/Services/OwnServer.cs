using System.Net;
using System.Net.Sockets;
using Lanterns.Server;

namespace Lanterns.Desktop.Services;

/// <summary>The game's own server. It starts when it is first asked for; requests that come earlier wait at its door.</summary>
internal sealed class OwnServer(Func<Socket, GameServer> open) : IDisposable
{
    private readonly Lazy<Socket> door = new(OpenDoor);
    private Task<GameServer>? starting;

    public string Address => $"http://{door.Value.LocalEndPoint}";

    /// <summary>Lets it misbehave.</summary>
    public Mischief Mischief => Wait().Mischief;

    /// <summary>How many answers it holds back until the game's clock has gone on.</summary>
    public int Held => starting is { IsCompletedSuccessfully: true } ? starting.Result.Held : 0;

    /// <summary>Lets it start beside the game. To be called in each frame: a server that couldn't start ends the game.</summary>
    public void Keep()
    {
        if (Begin().IsFaulted)
        {
            Wait();
        }
    }

    public GameServer Wait() => Begin().GetAwaiter().GetResult();

    public void Dispose()
    {
        // One that never ran is known to whoever waited for it.
        if (starting != null && starting.ContinueWith(static one => one.IsCompletedSuccessfully).Result)
        {
            starting.Result.Dispose();
        }
        if (door.IsValueCreated)
        {
            door.Value.Dispose();
        }
    }

    private static Socket OpenDoor()
    {
        var door = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        door.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        door.Listen();
        return door;
    }

    private Task<GameServer> Begin() => starting ??= Task.Run(() => open(door.Value));
}
