namespace Lanterns.Desktop.Sound;

/// <summary>An effect or a voice: unpacked once, in the background, and kept with its clip.</summary>
internal sealed class ShortSound : ISamples
{
    /// <summary>Some minutes. Without a limit a small file could unpack to hours of silence.</summary>
    private const int MostBytes = 32 << 20;

    private readonly Task<(byte[] Samples, int Rate, int Channels)> unpacked;
    private readonly bool loops;

    public ShortSound(SoundClip clip, bool loops)
    {
        this.loops = loops;
        unpacked = clip.Handle as Task<(byte[], int, int)> ?? Task.Run(() => Unpack(clip));
        clip.Handle = unpacked;
    }

    public int Rate => unpacked.Result.Rate;

    public int Channels => unpacked.Result.Channels;

    public bool IsOver { get; private set; }

    public byte[]? Next()
    {
        if (IsOver || !unpacked.IsCompleted)
        {
            return null;
        }
        IsOver = !loops;
        return unpacked.Result.Samples;
    }

    public void Dispose()
    {
    }

    private static (byte[] Samples, int Rate, int Channels) Unpack(SoundClip clip)
    {
        using var file = new PcmFile(clip.Bytes);
        using var all = new MemoryStream();
        var piece = new byte[1 << 16];
        for (int length = file.Read(piece); length > 0; length = file.Read(piece))
        {
            if (all.Length > MostBytes)
            {
                throw new InvalidDataException("It is too long for an effect.");
            }
            all.Write(piece, 0, length);
        }
        return all.Length > 0 ? (all.ToArray(), file.Rate, file.Channels) : throw new InvalidDataException("It is empty.");
    }
}
