using System.Buffers.Binary;

namespace Lanterns.Platform;

/// <summary>The sounds of one bundle.</summary>
public sealed class SoundSet(IReadOnlyList<SoundClip> clips)
{
    public IReadOnlyList<SoundClip> Clips { get; } = clips;

    public SoundClip? Find(string? name) =>
        name == null ? Clips.FirstOrDefault() : Clips.FirstOrDefault(clip => clip.Name == name);

    internal static SoundSet Read(Bundle bundle) => new([.. bundle.Names
        .Where(name => Path.GetExtension(name) is ".ogg" or ".wav")
        .Select(name => (Path.GetFileNameWithoutExtension(name), Bytes: bundle.Read(name)!))
        .Select(file => new SoundClip(file.Item1, file.Bytes, SecondsOf(file.Bytes)))]);

    /// <summary>The file says how long it is; nothing has to be unpacked.</summary>
    private static float SecondsOf(ReadOnlySpan<byte> file)
    {
        if (file.StartsWith("RIFF"u8))
        {
            int format = file.IndexOf("fmt "u8), data = file.IndexOf("data"u8);
            uint perSecond = BinaryPrimitives.ReadUInt32LittleEndian(file[(format + 16)..]);
            return BinaryPrimitives.ReadUInt32LittleEndian(file[(data + 4)..]) / (float)perSecond;
        }
        int head = file.IndexOf("\u0001vorbis"u8), lastPage = file.LastIndexOf("OggS"u8);
        if (head < 0 || lastPage < 0)
        {
            throw new InvalidDataException("One of its sounds is neither Ogg Vorbis nor WAV.");
        }
        uint rate = BinaryPrimitives.ReadUInt32LittleEndian(file[(head + 12)..]);
        return BinaryPrimitives.ReadInt64LittleEndian(file[(lastPage + 6)..]) / (float)rate;
    }
}
