namespace Lanterns.Tests.App;

/// <summary>Sees what goes to the server, and how much of it at once.</summary>
internal sealed class Lookout() : DelegatingHandler(new SocketsHttpHandler())
{
    private readonly List<(string File, bool IsStart)> seen = [];

    /// <summary>From this file on nothing is answered any more.</summary>
    public int Last { get; set; } = int.MaxValue;

    public IReadOnlyList<string> Asked => [.. Seen.Where(static one => one.IsStart).Select(static one => one.File)];

    /// <summary>Each file when it was asked for, and when it had arrived.</summary>
    public IReadOnlyList<(string File, bool IsStart)> Seen
    {
        get
        {
            lock (seen)
            {
                return [.. seen];
            }
        }
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
    {
        string file = Uri.UnescapeDataString(request.RequestUri!.AbsolutePath)["/resources/".Length..];
        lock (seen)
        {
            if (seen.Count(static one => one.IsStart) >= Last)
            {
                throw new HttpRequestException("The line is dead.");
            }
            seen.Add((file, true));
        }
        HttpResponseMessage answer = await base.SendAsync(request, end);
        await answer.Content.LoadIntoBufferAsync(end);
        await Task.Delay(5, end);
        lock (seen)
        {
            seen.Add((file, false));
        }
        return answer;
    }
}
