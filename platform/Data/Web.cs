namespace Lanterns.Platform;

/// <summary>Transfers to and from servers. Screens start one and look each frame whether it is done.</summary>
public sealed partial class Web : IDisposable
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

    /// <param name="seconds">of the game's real time, after which the transfer has failed</param>
    public Transfer Get(string address, IEnumerable<KeyValuePair<string, string>>? headers = null, double seconds = 30) =>
        Send(Question(address, headers ?? []), seconds);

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

    /// <summary>Fetches one file of a download.</summary>
    internal Transfer GetPart(string address) => Send(Question(address, Platform.Download.Fresh), seconds: 30, isPart: true);

    private static HttpRequestMessage Question(string address, IEnumerable<KeyValuePair<string, string>> headers)
    {
        var request = new HttpRequestMessage(HttpMethod.Get, address);
        foreach ((string name, string value) in headers)
        {
            request.Headers.TryAddWithoutValidation(name, value);
        }
        return request;
    }

    private Transfer Send(HttpRequestMessage request, double seconds, bool isPart = false)
    {
        var transfer = new Transfer(clock, client, request, seconds) { IsPart = isPart };
        lock (open)
        {
            Forget();
            open.Add(transfer);
        }
        return transfer;
    }

    /// <summary>Lets go of what is over, and of the bytes that came with it.</summary>
    private void Forget()
    {
        answers += open.RemoveAll(static transfer => transfer.Work.IsCompleted);
        downloads.RemoveAll(static download => download.IsOver);
    }
}
