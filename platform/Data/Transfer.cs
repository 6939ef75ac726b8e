using System.Text;

namespace Lanterns.Platform;

/// <summary>One request on its way to a server, and its answer.</summary>
public sealed class Transfer : IDisposable
{
    /// <summary>Nothing that the game asks for is larger; a server that sends without end is cut off.</summary>
    private const int LargestAnswer = 256 << 20;

    private readonly CancellationTokenSource cancel = new();
    private readonly Task<byte[]> work;
    private readonly Clock clock;
    private readonly double end;
    private long received;
    private long expected;

    internal Transfer(Clock clock, HttpClient client, HttpRequestMessage request, double seconds)
    {
        this.clock = clock;
        end = clock.RealTime + seconds;
        work = Task.Run(() => Run(client, request));
    }

    /// <summary>The answer is there, or the transfer has failed.</summary>
    public bool IsDone => work.IsCompleted || IsTooLate;

    /// <summary>Why it failed; null when it didn't.</summary>
    public string? Error =>
        work.IsCompletedSuccessfully ? null
        : work.IsFaulted ? work.Exception.InnerException!.Message
        : IsTooLate ? "The server took too long."
        : work.IsCompleted ? "The transfer was ended."
        : null;

    public byte[] Bytes => work.IsCompletedSuccessfully ? work.Result : [];

    public string Text => Encoding.UTF8.GetString(Bytes);

    /// <summary>From 0 to 1, as far as the server says how much it sends.</summary>
    public float Progress =>
        work.IsCompleted ? 1 : Interlocked.Read(ref expected) is > 0 and long all ? (float)Interlocked.Read(ref received) / all : 0;

    internal Task<byte[]> Work => work;

    /// <summary>It belongs to a download, which knows better when all is done.</summary>
    internal bool IsPart { get; init; }

    internal bool IsTooLate => clock.RealTime >= end;

    /// <summary>Ends the transfer if it still runs.</summary>
    public void Dispose() => cancel.Cancel();

    private async Task<byte[]> Run(HttpClient client, HttpRequestMessage request)
    {
        using (request)
        {
            using HttpResponseMessage answer =
                await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, cancel.Token);
            answer.EnsureSuccessStatusCode();
            Interlocked.Exchange(ref expected, answer.Content.Headers.ContentLength ?? 0);
            await using Stream body = await answer.Content.ReadAsStreamAsync(cancel.Token);
            using var bytes = new MemoryStream();
            var buffer = new byte[1 << 16];
            int count;
            while ((count = await body.ReadAsync(buffer, cancel.Token)) > 0)
            {
                if (bytes.Length + count > LargestAnswer)
                {
                    throw new IOException("The answer is too large.");
                }
                bytes.Write(buffer, 0, count);
                Interlocked.Add(ref received, count);
            }
            return bytes.ToArray();
        }
    }
}
