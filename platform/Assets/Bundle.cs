using System.IO.Compression;

namespace Lanterns.Platform;

/// <summary>
/// One file of downloadable content: a zip whose first entry is empty and named after the format, so that the mark stands
/// within the first bytes of the file. The entries' names say what is in it:
/// <list type="bullet">
/// <item><c>main.txt</c>, <c>main.json</c>: a text</item>
/// <item><c>main.png</c>, or <c>main@2x.png</c> with two pixels a unit: a picture</item>
/// <item><c>sprites.json</c> with <c>sprites.png</c>: a collection, see <see cref="SpriteSheet"/></item>
/// <item><c>figure.json</c> with <c>figure.png</c>: a figure made of parts that move</item>
/// <item><c>main.xml</c>: a layout</item>
/// <item><c>NAME.ogg</c>, <c>NAME.wav</c>: a sound called NAME</item>
/// </list>
/// </summary>
public sealed class Bundle : IDisposable
{
    public const string FormatMark = "5.x.x";
    public const string Extension = ".kzb";

    /// <summary>
    /// Many times what the largest bundle holds. Without a limit a small zip could unpack to any size.
    /// </summary>
    private const long MostBytes = 128 << 20;

    private readonly ZipArchive zip;
    private long room = MostBytes;

    private Bundle(ZipArchive zip) => this.zip = zip;

    public IEnumerable<string> Names => zip.Entries.Skip(1).Select(entry => entry.FullName);

    /// <exception cref="IOException">The file can't be read.</exception>
    /// <exception cref="InvalidDataException">It is no bundle.</exception>
    public static Bundle Open(string file) => Open(File.OpenRead(file));

    public static Bundle Open(Stream stream)
    {
        try
        {
            var zip = new ZipArchive(stream, ZipArchiveMode.Read);
            if (zip.Entries.FirstOrDefault()?.FullName == FormatMark)
            {
                return new(zip);
            }
            zip.Dispose();
            throw new InvalidDataException("The file is not in the current bundle format.");
        }
        catch
        {
            stream.Dispose();
            throw;
        }
    }

    /// <summary>Null when the bundle has no such entry.</summary>
    /// <exception cref="InvalidDataException">It is damaged, or this bundle unpacks to more than the limit.</exception>
    public byte[]? Read(string name)
    {
        if (zip.GetEntry(name) is not { } entry)
        {
            return null;
        }
        if (entry.Length > room)
        {
            throw new InvalidDataException($"{name} would unpack to {entry.Length} bytes.");
        }
        room -= entry.Length;
        using Stream stream = entry.Open();
        var bytes = new byte[entry.Length];
        return stream.ReadAtLeast(bytes, bytes.Length, throwOnEndOfStream: false) == bytes.Length
            ? bytes
            : throw new InvalidDataException($"{name} is shorter than it should be.");
    }

    public string? ReadText(string name) =>
        Read(name) is { } bytes ? new StreamReader(new MemoryStream(bytes)).ReadToEnd() : null;

    public void Dispose() => zip.Dispose();
}
