namespace Lanterns.Platform;

/// <summary>Transfers to and from servers. Screens start one and check in each frame whether it is done.</summary>
public sealed partial class Web : IDisposable
{
    private readonly Clock clock;
    private readonly HttpClient client;
    private readonly List<Transfer> open = [];
    private readonly List<Download> downloads = [];

    internal Web(Clock clock, HttpMessageHandler? http)
    {
        this.clock = clock;
        http ??= new SocketsHttpHandler { AllowAutoRedirect = false, Proxy = new DistantProxy() };
        client = new(http) { Timeout = Timeout.InfiniteTimeSpan };
    }

    /// <param name="seconds">of the game's real time, after which the transfer has failed</param>
    public Transfer Get(string address, IEnumerable<KeyValuePair<string, string>>? headers = null, double seconds = 30) =>
        Send(address, GetRequest(headers ?? []), seconds);

    /// <summary>Sends the fields as a form.</summary>
    public Transfer Post(string address, IEnumerable<KeyValuePair<string, string>> form, double seconds = 30) =>
        Send(address, new() { Method = HttpMethod.Post, Content = new FormUrlEncodedContent(form) }, seconds);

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

    /// <summary>Fetches one file of a download.</summary>
    internal Transfer GetPart(string address) => Send(address, GetRequest(Platform.Download.Fresh), seconds: 30, isPart: true);

    private static HttpRequestMessage GetRequest(IEnumerable<KeyValuePair<string, string>> headers)
    {
        var request = new HttpRequestMessage();
        foreach ((string name, string value) in headers)
        {
            request.Headers.TryAddWithoutValidation(name, value);
        }
        return request;
    }

    private Transfer Send(string address, HttpRequestMessage request, double seconds, bool isPart = false)
    {
        var transfer = new Transfer(clock, client, address, request, seconds) { IsPart = isPart };
        lock (open)
        {
            Forget();
            open.Add(transfer);
        }
        return transfer;
    }

    /// <summary>Forgets finished transfers, and with them the bytes that they hold.</summary>
    private void Forget()
    {
        answers += open.RemoveAll(static transfer => transfer.Work.IsCompleted);
        downloads.RemoveAll(static download => download.IsOver);
    }
}
