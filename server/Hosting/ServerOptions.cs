using System.Net.Sockets;

namespace Lanterns.Server;

public sealed record ServerOptions
{
    /// <summary>0 for any free one.</summary>
    public int Port { get; init; }

    /// <summary>
    /// A socket that is already bound to a port, for programs that need the address before the server runs.
    /// </summary>
    public Socket? Line { get; init; }

    /// <summary>The folder for the accounts and the log of requests.</summary>
    public required string Data { get; init; }

    /// <summary>The folder with the baked content: "data", "bundles", "event" and "settings.json".</summary>
    public required string Content { get; init; }

    /// <summary>
    /// Anybody can play as any player, without the account's checksum. Only for servers that nobody but a festival's
    /// machines can reach.
    /// </summary>
    public bool IsFestival { get; init; }

    /// <summary>
    /// Called with a short message when a request fails, as on a full disk. Details are in the log of requests.
    /// </summary>
    public Action<string>? Complain { get; init; }

    /// <summary>
    /// Encrypts and decrypts with the same keys as clients. By default they are read from the content's settings.
    /// </summary>
    public Cipher? Cipher { get; init; }

    /// <summary>All features of this assembly; a test can add its own.</summary>
    internal IEnumerable<Feature> Features { get; init; } = typeof(Feature).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(Feature)) && !type.IsAbstract)
        .Select(static type => (Feature)Activator.CreateInstance(type)!);

    /// <summary>The clock. A game that runs faster than real time passes its own.</summary>
    public Func<DateTimeOffset> Now { get; init; } = TimeProvider.System.GetUtcNow;

    /// <summary>
    /// Gives random numbers from 0 up to but not including 1. Called on the server's threads, but never by two at once.
    /// </summary>
#pragma warning disable RS0030 // The server's only source of random numbers.
    public Func<double> Chance { get; init; } = System.Random.Shared.NextDouble;
#pragma warning restore RS0030
}
