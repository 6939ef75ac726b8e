namespace Lanterns.Tests.App;

/// <summary>Records the files that a game downloads, and how many at the same time.</summary>
internal sealed class Lookout() : DelegatingHandler(new SocketsHttpHandler())
{
    private readonly List<(string File, bool IsStart)> seen = [];
    private readonly Queue<int> groups = [];
    private TaskCompletionSource isComplete = NewGroup();
    private int together;

    /// <summary>The connection breaks after this number of files.</summary>
    public int Last { get; set; } = int.MaxValue;

    public IReadOnlyList<string> Asked => [.. Seen.Where(static one => one.IsStart).Select(static one => one.File)];

    /// <summary>Two entries for each file: one for its request, one for its arrival.</summary>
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

    /// <summary>
    /// Holds bundles back until this number of them has been requested, then does the same with the next number.
    /// </summary>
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
        await group.WaitAsync(end);
        lock (seen)
        {
            seen.Add((file, false));
        }
        return answer;
    }

    /// <returns>a task that ends when the group is complete</returns>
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
