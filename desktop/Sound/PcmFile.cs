using System.Buffers.Binary;
using System.Runtime.InteropServices;
using NVorbis;

namespace Lanterns.Desktop.Sound;

/// <summary>Unpacks an Ogg Vorbis or WAV file into 16-bit samples, one part after another.</summary>
internal sealed class PcmFile : IDisposable
{
    private readonly byte[] file;
    private readonly ReadOnlyMemory<byte> wave;
    private float[] samples = [];
    private VorbisReader? vorbis;
    private int position;

    /// <exception cref="InvalidDataException">The file is neither, or damaged.</exception>
    public PcmFile(byte[] file)
    {
        this.file = file;
        if (!file.AsSpan().StartsWith("RIFF"u8))
        {
            vorbis = new(new MemoryStream(file));
            (Rate, Channels) = (vorbis.SampleRate, vorbis.Channels);
            return;
        }
        int format = file.AsSpan().IndexOf("fmt "u8), data = file.AsSpan().IndexOf("data"u8);
        if (format < 0 || data < 0 || BinaryPrimitives.ReadInt16LittleEndian(file.AsSpan(format + 22)) != 16)
        {
            throw new InvalidDataException("Only WAV files with 16 bits a sample can be played.");
        }
        Channels = BinaryPrimitives.ReadInt16LittleEndian(file.AsSpan(format + 10));
        Rate = BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(format + 12));
        int length = BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(data + 4));
        wave = file.AsMemory(data + 8, Math.Clamp(length, 0, file.Length - data - 8));
    }

    public int Rate { get; }

    public int Channels { get; }

    /// <summary>Fills the buffer with the next samples, as far as there are any.</summary>
    /// <returns>how many bytes were filled; 0 at the end</returns>
    public int Read(Span<byte> bytes)
    {
        if (vorbis == null)
        {
            int length = Math.Min(bytes.Length, wave.Length - position);
            wave.Span.Slice(position, length).CopyTo(bytes);
            position += length;
            return length;
        }
        Span<short> whole = MemoryMarshal.Cast<byte, short>(bytes);
        if (samples.Length < whole.Length)
        {
            samples = new float[whole.Length];
        }
        int count = 0;
        for (int read = -1; read != 0 && count < whole.Length; count += read)
        {
            read = vorbis.ReadSamples(samples, count, whole.Length - count);
        }
        for (int i = 0; i < count; i++)
        {
            whole[i] = (short)(Math.Clamp(samples[i], -1, 1) * short.MaxValue);
        }
        return count * sizeof(short);
    }

    public void Rewind()
    {
        position = 0;
        if (vorbis != null)
        {
            // Seeking to the start misses it by some samples, and the loop would click. A new reader begins exactly
            // there.
            vorbis.Dispose();
            vorbis = new(new MemoryStream(file));
        }
    }

    public void Dispose() => vorbis?.Dispose();
}
