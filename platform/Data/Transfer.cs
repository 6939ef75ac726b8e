using System.Text;

namespace Lanterns.Platform;

/// <summary>One request on its way to a server, and its answer.</summary>
public sealed class Transfer : IDisposable
{
    /// <summary>Larger answers are cancelled. Nothing that the game asks for is this large.</summary>
    private const int LargestAnswer = 256 << 20;

    private readonly CancellationTokenSource cancel = new();
    private readonly Clock clock;
    private readonly double end;

    internal Transfer(Clock clock, HttpClient client, string address, HttpRequestMessage request, double seconds)
    {
        this.clock = clock;
        end = clock.RealTime + seconds;
        Work = Task.Run(() => Run(client, address, request));
    }

    /// <summary>The answer is there, or the transfer has failed.</summary>
    public bool IsDone => Work.IsCompleted || IsTooLate;

    /// <summary>Why it failed; null when it didn't.</summary>
    public string? Error =>
        Work.IsCompletedSuccessfully ? null
        : Work.IsFaulted ? Work.Exception.InnerException!.Message
        : IsTooLate ? "The server took too long."
        : Work.IsCompleted ? "The transfer was ended."
        : null;

    public byte[] Bytes => Work.IsCompletedSuccessfully ? Work.Result : [];

    public string Text => Encoding.UTF8.GetString(Bytes);

    internal Task<byte[]> Work { get; }

    /// <summary>It belongs to a download, which is waited for as a whole.</summary>
    internal bool IsPart { get; init; }

    /// <summary>The server took too long to answer.</summary>
    public bool IsTooLate => clock.RealTime >= end;

    /// <summary>Ends the transfer if it still runs.</summary>
    public void Dispose() => cancel.Cancel();

    private async Task<byte[]> Run(HttpClient client, string address, HttpRequestMessage request)
    {
        using (request)
        {
            // Set here, so that an unusable address fails like a server that can't be reached.
            request.RequestUri = new(address);
            using HttpResponseMessage answer =
                await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, cancel.Token);
            answer.EnsureSuccessStatusCode();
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
            }
            return bytes.ToArray();
        }
    }
}
