namespace Lanterns.Tests.App;

/// <summary>Sees what goes to the server, and how much of it at once.</summary>
internal sealed class Lookout() : DelegatingHandler(new SocketsHttpHandler())
{
    /// <summary>Only a test that fails waits this long.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    private readonly List<(string File, bool IsStart)> seen = [];
    private readonly Queue<int> groups = [];
    private TaskCompletionSource isComplete = NewGroup();
    private int together;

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

    /// <summary>Lets no bundle arrive before so many are on their way, then the same with the next number.</summary>
    public void Group(IEnumerable<int> sizes) => sizes.ToList().ForEach(groups.Enqueue);

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
    {
        string file = Uri.UnescapeDataString(request.RequestUri!.AbsolutePath)["/resources/".Length..];
        Task group;
        lock (seen)
        {
            if (seen.Count(static one => one.IsStart) >= Last)
            {
                throw new HttpRequestException("The line is dead.");
            }
            seen.Add((file, true));
            group = file.EndsWith(Bundle.Extension, StringComparison.Ordinal) ? Join() : Task.CompletedTask;
        }
        HttpResponseMessage answer = await base.SendAsync(request, end);
        await answer.Content.LoadIntoBufferAsync(end);
        await group.WaitAsync(Patience, end);
        lock (seen)
        {
            seen.Add((file, false));
        }
        return answer;
    }

    /// <returns>done when the group is complete</returns>
    private Task Join()
    {
        if (groups.Count == 0)
        {
            return Task.CompletedTask;
        }
        TaskCompletionSource group = isComplete;
        if (++together == groups.Peek())
        {
            groups.Dequeue();
            (together, isComplete) = (0, NewGroup());
            group.SetResult();
        }
        return group.Task;
    }

    private static TaskCompletionSource NewGroup() => new(TaskCreationOptions.RunContinuationsAsynchronously);
}
