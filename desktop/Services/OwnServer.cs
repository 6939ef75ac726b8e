using System.Net;
using System.Net.Sockets;
using Lanterns.Server;

namespace Lanterns.Desktop.Services;

/// <summary>
/// The server that runs inside the game's own program. It starts in the background; until then its socket already
/// accepts requests, which wait.
/// </summary>
internal sealed class OwnServer(Func<Socket, GameServer> open) : IDisposable
{
    private readonly Lazy<Socket> door = new(OpenDoor);
    private Task<GameServer>? starting;

    public string Address => $"http://{door.Value.LocalEndPoint}";

    /// <summary>Makes it misbehave, for tours.</summary>
    public Mischief Mischief => Wait().Mischief;

    /// <summary>How many answers it holds back until the game's clock has moved on.</summary>
    public int Held => starting is { IsCompletedSuccessfully: true } ? starting.Result.Held : 0;

    /// <summary>
    /// Starts it in the background. To be called in each frame: throws if the server couldn't start, which ends the
    /// game.
    /// </summary>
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
        // If it couldn't start, somebody else has already got the exception.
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
