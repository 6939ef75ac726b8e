using System.Collections.Concurrent;

namespace Lanterns.Desktop.Sound;

/// <summary>Music: unpacked in the background, half a second at a time and a little ahead. It loops without a gap.</summary>
internal sealed class LongSound : ISamples
{
    private const int PiecesAhead = 3;

    private readonly CancellationTokenSource stopped = new();
    private readonly BlockingCollection<byte[]> pieces = new(PiecesAhead);
    private readonly PcmFile file;
    private readonly Task work;

    public LongSound(SoundClip clip, bool loops)
    {
        file = new(clip.Bytes);
        work = Task.Run(() => Unpack(loops));
    }

    public int Rate => file.Rate;

    public int Channels => file.Channels;

    public bool IsOver => pieces.IsCompleted;

    public byte[]? Next()
    {
        if (pieces.TryTake(out byte[]? piece))
        {
            return piece;
        }
        // A file that turns out to be damaged ends here, and says so.
        return work.IsFaulted ? throw work.Exception!.InnerException! : null;
    }

    public void Dispose()
    {
        stopped.Cancel();
        work.ContinueWith(_ => file.Dispose(), TaskScheduler.Default);
    }

    private void Unpack(bool loops)
    {
        try
        {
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
