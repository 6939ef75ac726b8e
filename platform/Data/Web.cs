namespace Lanterns.Platform;

/// <summary>Transfers to and from servers. Screens start one and look each frame whether it is done.</summary>
public sealed class Web : IDisposable
{
    /// <summary>After so long without any answer a server counts as one that will never give it.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    private readonly Clock clock;
    private readonly HttpClient client;
    private readonly List<Transfer> open = [];
    private readonly List<Download> downloads = [];
    private int answers;
    private bool isGivenUp;

    internal Web(Clock clock, HttpMessageHandler? http)
    {
        this.clock = clock;
        client = new(http ?? new SocketsHttpHandler { AllowAutoRedirect = false }) { Timeout = Timeout.InfiniteTimeSpan };
    }

    /// <summary>How many answers are on their way.</summary>
    private int Open
    {
        get
        {
            lock (open)
            {
                Forget();
                return Math.Max(open.Count, downloads.Exists(static download => download.IsBusy) ? 1 : 0);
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

    /// <summary>
    /// Waits for real until nothing is on its way any more. A game that runs faster than real time does so before each frame,
    /// or each transfer would seem to take minutes. When a server never answers, the game's clock goes on and gives it up.
    /// </summary>
    /// <param name="held">how many answers the server holds back until the game's clock has gone on</param>
    public void WaitForAnswers(Func<int> held)
    {
        // More held than open: the server hasn't noticed yet that somebody gave an answer up.
        bool IsBusy() => Open != held();
        while (!isGivenUp && IsBusy())
        {
            // However long many files take together: each that comes is a sign of life.
            int before = answers;
            isGivenUp = !SpinWait.SpinUntil(() => !IsBusy() || answers != before, Patience);
        }
        isGivenUp = isGivenUp && IsBusy();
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
            Forget();
            open.Add(transfer);
        }
        return transfer;
    }

    /// <summary>Lets go of what is over. The server needn't go on with an answer that would be too late.</summary>
    private void Forget()
    {
        answers += open.RemoveAll(static transfer =>
        {
            if (transfer.IsTooLate)
            {
                transfer.Dispose();
            }
            return transfer.IsDone;
        });
        downloads.RemoveAll(static download => download.IsOver);
    }
}
