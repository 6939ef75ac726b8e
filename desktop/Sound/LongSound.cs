using System.Collections.Concurrent;

namespace Lanterns.Desktop.Sound;

/// <summary>Music: unpacked in the background, half a second at a time and a little ahead. It loops without a gap.</summary>
internal sealed class LongSound : ISamples
{
    private const int PiecesAhead = 3;

    private readonly CancellationTokenSource stopped = new();
    private readonly BlockingCollection<byte[]> pieces = new(PiecesAhead);
    private readonly Task work;

    public LongSound(SoundClip clip, bool loops) => work = Task.Run(() => Unpack(clip.Bytes, loops));

    /// <summary>Known with the first piece, as are the channels.</summary>
    public int Rate { get; private set; }

    public int Channels { get; private set; }

    public bool IsOver => pieces.IsCompleted;

    public byte[]? Next()
    {
        if (pieces.TryTake(out byte[]? piece))
        {
            return piece;
        }
        if (pieces.IsCompleted)
        {
            // Throws if the file has turned out to be damaged.
            work.GetAwaiter().GetResult();
        }
        return null;
    }

    public void Dispose() => stopped.Cancel();

    private void Unpack(byte[] packed, bool loops)
    {
        try
        {
            using var file = new PcmFile(packed);
            (Rate, Channels) = (file.Rate, file.Channels);
            bool isMore = true;
            while (isMore)
            {
                var piece = new byte[Rate * Channels * sizeof(short) / 2 & ~3];
                int filled = file.Read(piece);
                while (filled < piece.Length && loops)
                {
                    file.Rewind();
                    int more = file.Read(piece.AsSpan(filled));
                    filled += more > 0 ? more : throw new InvalidDataException("It is empty.");
                }
                isMore = filled == piece.Length;
                if (filled > 0)
                {
                    pieces.Add(isMore ? piece : piece[..filled], stopped.Token);
                }
            }
        }
        catch (OperationCanceledException)
        {
            // It was stopped.
        }
        finally
        {
            pieces.CompleteAdding();
        }
    }
}
