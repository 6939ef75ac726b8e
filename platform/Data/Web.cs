namespace Lanterns.Platform;

/// <summary>Transfers to and from servers. Screens start one and look each frame whether it is done.</summary>
public sealed class Web : IDisposable
{
    private readonly Clock clock;
    private readonly HttpClient client;
    private readonly List<Transfer> open = [];
    private readonly List<Download> downloads = [];

    internal Web(Clock clock, HttpMessageHandler? http)
    {
        this.clock = clock;
        client = new(http ?? new SocketsHttpHandler { AllowAutoRedirect = false }) { Timeout = Timeout.InfiniteTimeSpan };
    }

    /// <summary>
    /// Something is on its way. A game that runs faster than real time waits here before its next frame, or each transfer
    /// would seem to take minutes.
    /// </summary>
    public bool IsBusy
    {
        get
        {
            lock (open)
            {
                open.RemoveAll(static transfer => transfer.IsDone);
                downloads.RemoveAll(static download => download.IsDone);
                return open.Count > 0 || downloads.Exists(static download => download.IsBusy);
            }
        }
    }

    /// <param name="seconds">of the game's real time, after which the transfer has failed</param>
    public Transfer Get(string address, IEnumerable<KeyValuePair<string, string>>? headers = null, double seconds = 30)
    {
        var request = new HttpRequestMessage(HttpMethod.Get, address);
        foreach ((string name, string value) in headers ?? [])
        {
            request.Headers.TryAddWithoutValidation(name, value);
        }
        return Send(request, seconds);
    }

    /// <summary>Sends the fields as a form.</summary>
    public Transfer Post(string address, IEnumerable<KeyValuePair<string, string>> form, double seconds = 30) =>
        Send(new(HttpMethod.Post, address) { Content = new FormUrlEncodedContent(form) }, seconds);

    /// <summary>Fetches many files without waiting for the game's frames between them.</summary>
    /// <param name="target">where they go</param>
    /// <param name="groups">files that are fetched at once; the next group starts when the last has arrived</param>
    public Download Download(Folder target, IReadOnlyList<FileToFetch[]> groups)
    {
        var download = new Download(this, target, groups);
        lock (open)
        {
            downloads.Add(download);
        }
        return download;
    }

    public void Dispose()
    {
        lock (open)
        {
            downloads.ForEach(static download => download.Dispose());
            open.ForEach(static transfer => transfer.Dispose());
        }
        client.Dispose();
    }

    private Transfer Send(HttpRequestMessage request, double seconds)
    {
        var transfer = new Transfer(clock, client, request, seconds);
        lock (open)
        {
            open.Add(transfer);
        }
        return transfer;
    }
}
