namespace Lanterns.App;

/// <summary>
/// Gets a picture of an event, such as a banner: from this device, or else from the event server.
/// <code>
/// var picture = new KZ_ImageLoader();
/// yield return picture.Load(banner.name);
/// quad.Texture = picture.texture;
/// </code>
/// </summary>
public sealed class KZ_ImageLoader
{
    /// <summary>The server sends a smaller picture where it has none.</summary>
    private const int Narrowest = 32;

    /// <summary>Null if it couldn't be loaded. The log says why.</summary>
    public Texture? texture { get; private set; }

    public static bool IsHere(string fileName) => Game.Current.Folders.Saved.Has(PathOf(fileName));

    /// <summary>
    /// Reads a picture from this device; null if it isn't there. A damaged file is deleted, and downloaded again the next time.
    /// </summary>
    public static Texture? Read(string fileName) =>
        PathOf(fileName) is { Length: > 0 } file && Game.Current.Assets.Saved.PictureFile(file) is { PixelWidth: > Narrowest } picture
            ? picture
            : null;

    /// <param name="fileName">with its extension; an empty one gives no picture</param>
    public IEnumerator Load(string fileName)
    {
        texture = null;
        string file = PathOf(fileName);
        if (file.Length == 0)
        {
            yield break;
        }
        if (!IsHere(fileName))
        {
            string address = $"{KZ_GlobalData.Instance.eventDataPath}/Image/{Uri.EscapeDataString(fileName)}";
            using Transfer transfer = Game.Current.Web.Get(address, Download.Fresh);
            yield return new Func<bool>(() => transfer.IsDone);
            if (transfer.Error != null)
            {
                KZ_Log.Warning($"{address}: {transfer.Error}");
                yield break;
            }
            Keep(file, transfer.Bytes);
        }
        texture = Read(fileName);
    }

    /// <summary>Empty for names that lead out of the folder. They could make the game delete other files.</summary>
    private static string PathOf(string fileName) =>
        fileName.Trim('.').Length == 0 || fileName.AsSpan().ContainsAny('/', '\\') ? "" : "/Image/" + fileName;

    private static void Keep(string file, byte[] bytes)
    {
        try
        {
            Game.Current.Folders.Saved.Write(file, bytes);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            KZ_Log.Error($"{file} can't be kept: {error.Message}");
        }
    }
}
