using System.IO.Compression;
using Lanterns.Platform;

namespace Lanterns.Content;

/// <summary>
/// Writes one bundle. Equal input must give equal bytes: every difference is a patch that players have to download.
/// </summary>
public sealed class BundleWriter : IDisposable
{
    private static readonly DateTimeOffset Always = new(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);

    private readonly ZipArchive zip;

    public BundleWriter(Stream stream)
    {
        zip = new(stream, ZipArchiveMode.Create, leaveOpen: true);
        Add(Bundle.FormatMark, []);
    }

    /// <summary>Adds any file. Pictures and sounds are compressed already, so they are only stored.</summary>
    public void Add(string name, ReadOnlySpan<byte> bytes)
    {
        bool packed = bytes.IsEmpty || Path.GetExtension(name) is ".png" or ".ogg";
        ZipArchiveEntry entry = zip.CreateEntry(name, packed ? CompressionLevel.NoCompression : CompressionLevel.Optimal);
        entry.LastWriteTime = Always;
        using Stream stream = entry.Open();
        stream.Write(bytes);
    }

    /// <summary>The bundle's main asset is this text.</summary>
    public void Text(string text) => Add("main.txt", System.Text.Encoding.UTF8.GetBytes(text));

    /// <summary>The bundle's main asset is this picture.</summary>
    /// <param name="scale">pixels per unit: sharper pictures don't appear larger</param>
    public void Picture(SKImage picture, float scale = 1) => Picture("main", picture, scale);

    public void Picture(string name, SKImage picture, float scale = 1)
    {
        using SKData png = picture.Encode(SKEncodedImageFormat.Png, 100);
        Add(scale == 1 ? $"{name}.png" : FormattableString.Invariant($"{name}@{scale}x.png"), png.AsSpan());
    }

    /// <summary>The bundle's main asset is this collection of sprites, packed into one picture.</summary>
    public void Sprites(IEnumerable<Sprite> sprites, float scale = 1)
    {
        (SKImage picture, SpriteSheet sheet) = SpritePacker.Pack(sprites, scale);
        using (picture)
        {
            Add("sprites.json", sheet.Write());
            Picture("sprites", picture);
        }
    }

    public void Dispose() => zip.Dispose();
}
