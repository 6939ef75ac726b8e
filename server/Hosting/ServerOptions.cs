using System.Net.Sockets;

namespace Lanterns.Server;

public sealed record ServerOptions
{
    /// <summary>0: any that is free.</summary>
    public int Port { get; init; }

    /// <summary>Bound to its port already, for whoever has to know the address before the server runs.</summary>
    public Socket? Line { get; init; }

    /// <summary>Where the accounts and the log of requests lie.</summary>
    public required string Data { get; init; }

    /// <summary>What was baked: "data", "bundles", "event" and "settings.json".</summary>
    public required string Content { get; init; }

    /// <summary>
    /// Whoever names a player is taken for them, without proof. Only for a server that nobody but a festival's machines can reach.
    /// </summary>
    public bool IsFestival { get; init; }

    /// <summary>Told in a line when a request fails, as on a full disk. The whole story stands in the log of requests.</summary>
    public Action<string>? Complain { get; init; }

    /// <summary>The keys that clients use. Left out, they come from the content's settings.</summary>
    public Cipher? Cipher { get; init; }

    /// <summary>All that there are: whoever wants to try one more adds it.</summary>
    internal IEnumerable<Feature> Features { get; init; } = typeof(Feature).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(Feature)) && !type.IsAbstract)
        .Select(static type => (Feature)Activator.CreateInstance(type)!);

    /// <summary>The date. A game that runs faster than real time hands in its own clock.</summary>
    public Func<DateTimeOffset> Now { get; init; } = TimeProvider.System.GetUtcNow;

    /// <summary>
    /// Luck, from 0 up to but not including 1. The server asks for it on threads of its own, one at a time.
    /// </summary>
#pragma warning disable RS0030 // The server's one source of chance.
    public Func<double> Chance { get; init; } = System.Random.Shared.NextDouble;
#pragma warning restore RS0030
}
