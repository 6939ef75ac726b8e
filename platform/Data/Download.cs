using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace Lanterns.Platform;

/// <summary>Fetches many files into a folder. Whoever starts it looks once a frame at what has arrived.</summary>
public sealed class Download : IDisposable
{
    /// <summary>Headers that ask caches on the way not to answer with an older copy.</summary>
    public static readonly IReadOnlyList<KeyValuePair<string, string>> Fresh =
        [new("Cache-Control", "max-age=0, no-cache, no-store"), new("Pragma", "no-cache")];

    private readonly ConcurrentQueue<Arrival> arrivals = new();
    private readonly CancellationTokenSource end = new();
    private readonly Web web;
    private readonly Folder target;
    private readonly Task work;

    // Of the current group: how many are on their way, and how many have failed and wait for a retry.
    private int fetching;
    private int waiting;

    internal Download(Web web, Folder target, IReadOnlyList<FileToFetch[]> groups)
    {
        this.web = web;
        this.target = target;
        work = Task.Run(async () =>
        {
            foreach (FileToFetch[] group in groups)
            {
                Interlocked.Add(ref fetching, group.Length);
                await Task.WhenAll(group.Select(Fetch));
            }
        });
    }

    /// <summary>All files are there, and <see cref="Take"/> has returned them.</summary>
    public bool IsDone => work.IsCompleted && arrivals.IsEmpty;

    /// <summary>How many files are on their way; none while all that are left wait for a retry.</summary>
    internal int Awaited =>
        IsOver ? 0
        : Volatile.Read(ref fetching) is > 0 and int count ? count
        // Between two groups.
        : Volatile.Read(ref waiting) == 0 ? 1
        : 0;

    /// <summary>Nothing more will arrive.</summary>
    internal bool IsOver => work.IsCompleted;

    /// <summary>What has happened since the last call.</summary>
    public IEnumerable<Arrival> Take()
    {
        while (arrivals.TryDequeue(out Arrival? arrival))
        {
            yield return arrival;
        }
    }

    /// <summary>Cancels it. Files that have arrived are kept.</summary>
    public void Dispose() => end.Cancel();

    private async Task Fetch(FileToFetch file)
    {
        while (true)
        {
            Arrival arrival = await Try(file);
            end.Token.ThrowIfCancellationRequested();
            if (arrival.Error == null)
            {
                arrivals.Enqueue(arrival);
                Interlocked.Decrement(ref fetching);
                return;
            }
            var again = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
            arrivals.Enqueue(arrival with { Retry = Retry });
            Interlocked.Increment(ref waiting);
            Interlocked.Decrement(ref fetching);
            await again.Task.WaitAsync(end.Token);

            void Retry()
            {
                // Counted here, so that it is on its way at once, and not only when another thread gets to it.
                if (again.TrySetResult())
                {
                    Interlocked.Increment(ref fetching);
                    Interlocked.Decrement(ref waiting);
                }
            }
        }
    }

    private async Task<Arrival> Try(FileToFetch file)
    {
        using Transfer transfer = web.GetPart(file.Address);
        bool hasCome = false;
        try
        {
            // The time limit counts on the game's clock, which only moves with its frames: nothing wakes us when it is
            // over.
            while (await Task.WhenAny(transfer.Work, Task.Delay(100, end.Token)) != transfer.Work)
            {
                end.Token.ThrowIfCancellationRequested();
                if (transfer.IsTooLate)
                {
                    return new(file) { Error = transfer.Error, IsLate = true };
                }
            }
            byte[] bytes = await transfer.Work;
            if (bytes.Length == 0)
            {
                return new(file) { Error = "The server sent an empty file." };
            }
            hasCome = true;
            target.Write(file.Name, bytes, isPrecious: false);
            return new(file) { Digest = Convert.ToHexStringLower(MD5.HashData(bytes)) };
        }
        catch (Exception error) when (error is not OperationCanceledException || !end.IsCancellationRequested)
        {
            // A transfer that took too long may have been cancelled already.
            return new(file)
            {
                Error = transfer.Error ?? error.Message,
                IsLate = error is OperationCanceledException,
                HasNoRoom = hasCome,
            };
        }
    }
}
