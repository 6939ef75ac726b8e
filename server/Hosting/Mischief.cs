using System.Collections.Concurrent;

namespace Lanterns.Server;

/// <summary>
/// Makes the server misbehave, to test how clients deal with it. Each trick is played once, on the next request for its
/// verb ("sell_item") or file ("KZ_PatchTCAndroid.json").
/// </summary>
public sealed class Mischief
{
    private readonly ConcurrentDictionary<string, ConcurrentQueue<Trick>> tricks = new();

    /// <summary>How far the server's clock is ahead of the one it was given.</summary>
    public TimeSpan Ahead { get; set; }

    /// <summary>While this is set, all connections are closed without a reply.</summary>
    public bool IsGone { get; set; }

    /// <summary>Handles the request, but loses the reply.</summary>
    public void Drop(string verb) => Add(verb, new(TrickKind.Drop));

    /// <summary>Refuses the request with a text. For a file, the reply is that it doesn't exist.</summary>
    /// <param name="extra">more members of the reply, such as "versionFail"</param>
    public void Refuse(string verb, string text, params (string Name, object Value)[] extra) =>
        Add(verb, new(TrickKind.Refuse, Text: text, Extra: extra));

    /// <summary>Handles the request, but sends only half of the reply.</summary>
    public void Garble(string verb) => Add(verb, new(TrickKind.Garble));

    /// <summary>Delays the reply, by seconds of the server's clock.</summary>
    public void Delay(string verb, double seconds) => Add(verb, new(TrickKind.Delay, seconds));

    internal Trick? Next(string verb) =>
        tricks.TryGetValue(verb, out var queue) && queue.TryDequeue(out Trick? trick) ? trick : null;

    private void Add(string verb, Trick trick) => tricks.GetOrAdd(verb, static _ => new()).Enqueue(trick);
}
