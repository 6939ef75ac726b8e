namespace Lanterns.App;

/// <summary>
/// Requests that ended without an answer, although the server may have carried them out. Whoever asks for the same again gets that
/// answer. Before anything else is asked for, the game finds out what became of them: so this device and the server always agree.
/// </summary>
internal sealed class Unanswered
{
    private const string Kept = "unanswered";
    private const int DoneAfterAll = 1041;

    private readonly List<KZ_Client> requests = [];

    /// <summary>Whether something else than this was given up.</summary>
    public bool HasOthers(KZ_Client next) => requests.Exists(one => one.Wish != next.Wish);

    /// <summary>Whether a request of this kind was given up.</summary>
    public bool Has<T>()
        where T : KZ_Client => requests.Exists(static one => one is T);

    /// <summary>The number under which the same was asked for before; 0 if it wasn't.</summary>
    public int NumberOf(KZ_Client request)
    {
        string[] kept = Game.Current.Preferences.Get(Kept, "").Split(' ', 2);
        return requests.Find(one => one.Wish == request.Wish)?.seqNo ?? (kept[^1] == request.Wish ? int.Parse(kept[0]) : 0);
    }

    public void Add(KZ_Client request)
    {
        if (!request.IsQuestion)
        {
            requests.RemoveAll(one => one.Wish == request.Wish);
            requests.Add(request);
        }
    }

    /// <summary>Remembers it even if the game is killed, until there is an answer or a login.</summary>
    public void Keep(KZ_Client request) => Game.Current.Preferences.Set(Kept, $"{request.seqNo} {request.Wish}");

    public void Remove(KZ_Client request)
    {
        requests.RemoveAll(one => one.Wish == request.Wish);
        Forget(request.Wish);
    }

    /// <summary>After a login the player sees what became of them.</summary>
    public void Clear()
    {
        requests.Clear();
        Forget("");
    }

    /// <summary>Finds out what became of all requests, except those that ask for the same as the next one.</summary>
    public IEnumerator FindOut(KZ_Client? next = null)
    {
        // Another request may have found out about some of them meanwhile.
        while (requests.Find(one => one.Wish != next?.Wish) is { } request)
        {
            bool hasFailed = request.IsTimeout();
            yield return FindOut(request, request.seqNo);
            if (requests.Contains(request))
            {
                yield break; // There was no answer, or it made no sense.
            }
            // Nobody wonders about what was only cut off by the next screen.
            if (request.result && hasFailed)
            {
                KZ_MessageClass.ShowSys(DoneAfterAll);
            }
        }
    }

    /// <summary>If the server has carried it out, the request has its reply afterwards.</summary>
    public IEnumerator FindOut(KZ_Client request, int number)
    {
        bool wasUnreadable = request.clientParseError;
        request.Send(number, isGivenUp: true);
        yield return null;
        while (!request.IsTimeout() && !request.CheckReply())
        {
            yield return null;
        }
        // An answer that makes no sense twice never will. It mustn't stop everything else until the next login.
        if (!request.IsTimeout() && (!request.clientParseError || wasUnreadable))
        {
            Remove(request);
        }
    }

    private static void Forget(string wish)
    {
        if (Game.Current.Preferences.Get(Kept, "") is { Length: > 0 } kept && kept.EndsWith(wish, StringComparison.Ordinal))
        {
            Game.Current.Preferences.Set(Kept, "");
        }
    }
}
