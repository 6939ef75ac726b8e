using System.IO.Compression;

namespace Lanterns.Tests.App;

/// <summary>Makes small bundles.</summary>
internal static class Baker
{
    /// <summary>Only a picture's header: a game without a window reads no more.</summary>
    public static byte[] Picture { get; } =
        Bundle(("main.png", [0x89, (byte)'P', (byte)'N', (byte)'G', .. new byte[12], 0, 0, 0, 100, 0, 0, 0, 100]));

    /// <summary>One second of silence.</summary>
    public static byte[] Sound { get; } = Bundle(("Sound.wav",
        [.. "RIFF????WAVEfmt "u8, 16, 0, 0, 0, 1, 0, 1, 0, 8, 0, 0, 0, 8, 0, 0, 0, 1, 0, 8, 0, .. "data"u8, 8, 0, 0, 0, .. new byte[8]]));

    public static byte[] Bundle(params (string Name, byte[] Bytes)[] files)
    {
        using var bytes = new MemoryStream();
        using (var zip = new ZipArchive(bytes, ZipArchiveMode.Create))
        {
            zip.CreateEntry(Lanterns.Platform.Bundle.FormatMark, CompressionLevel.NoCompression);
            foreach ((string name, byte[] content) in files)
            {
                using Stream entry = zip.CreateEntry(name).Open();
                entry.Write(content);
            }
        }
        return bytes.ToArray();
    }

    public static void Write(this Folder folder, byte[] bundle, params string[] paths)
    {
        foreach (string path in paths)
        {
            folder.Write(path + Lanterns.Platform.Bundle.Extension, bundle);
        }
    }
}
