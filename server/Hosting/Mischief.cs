using System.Collections.Concurrent;

namespace Lanterns.Server;

/// <summary>
/// Lets the program that hosts the server make it misbehave, to see what the client does. Each trick is played on the
/// next request for its verb ("sell_item"), or for its file ("KZ_PatchTCAndroid.json"), and then forgotten.
/// </summary>
public sealed class Mischief
{
    private readonly ConcurrentDictionary<string, ConcurrentQueue<Trick>> tricks = new();

    /// <summary>How far the server's clock goes ahead of the one it was given.</summary>
    public TimeSpan Ahead { get; set; }

    /// <summary>Nobody is there, whatever is asked, until it is set back.</summary>
    public bool IsGone { get; set; }

    /// <summary>Does the work and loses the reply.</summary>
    public void Drop(string verb) => Add(verb, new(TrickKind.Drop));

    /// <summary>Does nothing and says why. A file answers that it is not there.</summary>
    /// <param name="extra">more members of the reply, such as "versionFail"</param>
    public void Refuse(string verb, string text, params (string Name, object Value)[] extra) =>
        Add(verb, new(TrickKind.Refuse, Text: text, Extra: extra));

    /// <summary>Does the work and sends a damaged reply.</summary>
    public void Garble(string verb) => Add(verb, new(TrickKind.Garble));

    /// <summary>Holds the reply back, in seconds of the server's clock.</summary>
    public void Delay(string verb, double seconds) => Add(verb, new(TrickKind.Delay, seconds));

    internal Trick? Next(string verb) =>
        tricks.TryGetValue(verb, out var queue) && queue.TryDequeue(out Trick? trick) ? trick : null;

    private void Add(string verb, Trick trick) => tricks.GetOrAdd(verb, static _ => new()).Enqueue(trick);
}
