namespace Lanterns.Platform;

/// <summary>
/// The bundles of one folder, by their path without extension: "CharBox/Box_Mon_0001". An asset that is in use is
/// shared. A missing file gives null; so does a broken one, which is also logged.
/// </summary>
/// <param name="isDownloaded">whether to delete a broken file, so that the next login downloads it again</param>
public sealed class AssetFolder(Folder folder, Log log, bool isDownloaded = false)
{
    /// <summary>
    /// An asset is kept for this many releases after it was last asked for. Each change of the screen makes one or two.
    /// </summary>
    private const int Patience = 30;

    private readonly Dictionary<(Type, string), Entry> entries = [];

    private int releases;

    public Folder Folder { get; } = folder;

    /// <inheritdoc cref="Assets.TextureRead"/>
    internal Action<Texture>? TextureRead { get; set; }

    /// <summary>How many assets are in use.</summary>
    public int Count => entries.Values.Count(static entry => entry.Asset?.TryGetTarget(out _) == true);

    public bool Has(string path) => Folder.Has(path + Bundle.Extension);

    public Texture? Texture(string path) => Get(path, static (bundle, path) =>
    {
        Texture? texture = Texture(bundle, path, "main");
        texture?.Portrait = Portrait.Read(bundle, path);
        return texture;
    });

    /// <summary>The text of the layout in a bundle.</summary>
    internal string? Layout(string path) => Get(path, static (bundle, _) =>
        bundle.ReadText("main.xml") is { } text ? new LayoutText(text) : null)?.Xml;

    public SpriteCollection? Sprites(string path) => Get(path, static (bundle, path) =>
        bundle.Read("sprites.json") is { } list && Texture(bundle, path, "sprites") is { } texture
            ? SpriteCollection.Cut(SpriteSheet.Read(list), texture)
            : null);

    internal PartIndex? Parts => Get(PartIndex.Path, static (bundle, _) => PartIndex.Read(bundle.ReadText("main.txt")));

    public string? Text(string path) =>
        Get(path, static (bundle, _) => bundle.ReadText("main.txt") ?? bundle.ReadText("main.json"));

    public Place? Place(string path) => Get(path, Platform.Place.Read);

    public Figure? Figure(string path) => Get(path, Platform.Figure.Read);

    /// <summary>The sound with this name; the bundle's first when left out.</summary>
    public SoundClip? Sound(string path, string? name = null) =>
        Get(path, static (bundle, _) => SoundSet.Read(bundle))?.Find(name);

    /// <summary>A picture file that isn't packed into a bundle, by its full name: "/Image/event_01.png".</summary>
    public Texture? PictureFile(string name) => Knows(name, out Texture? texture) ? texture : Fetch(name, "", ReadPicture);

    /// <summary>Anything that can be made from a bundle. It is made once, and shared as long as it is in use.</summary>
    public T? Get<T>(string path, Func<Bundle, string, T?> read)
        where T : class => Knows(path, out T? asset) ? asset : FetchBundle(path, read);

    // Scrolling lists ask for pictures hundreds of times a frame, so a known one must neither touch the disk nor
    // allocate.
    private bool Knows<T>(string path, out T? asset)
        where T : class
    {
        if (entries.TryGetValue((typeof(T), path), out Entry? known) && known.SeenAt == Folder.Changes && known.IsThere)
        {
            known.AskedAt = releases;
            asset = known.Kept as T ?? Alive<T>(known);
            return true;
        }
        asset = null;
        return false;
    }

    private T? FetchBundle<T>(string path, Func<Bundle, string, T?> read)
        where T : class => Fetch(path, Bundle.Extension, (file, path) =>
        {
            using Bundle bundle = Bundle.Open(file);
            return read(bundle, path);
        });

    private T? Fetch<T>(string path, string extension, Func<string, string, T?> read)
        where T : class
    {
        int changes = Folder.Changes;
        string? file = Folder.PathOf(path + extension);
        if (file == null)
        {
            return null;
        }
        DateTime written = File.GetLastWriteTimeUtc(file);
        if (entries.TryGetValue((typeof(T), path), out Entry? known) && known.Written == written && known.IsThere)
        {
            (known.SeenAt, known.AskedAt) = (changes, releases);
            T? kept = known.Kept as T ?? Alive<T>(known);
            Announce(PicturesOf(kept).Where(static texture => texture.WasDropped));
            return kept;
        }
        T? asset = File.Exists(file) ? Open(file, path, extension, read) : null;
        Announce(PicturesOf(asset));
        entries[(typeof(T), path)] = new(written, asset == null ? null : new(asset))
        {
            Kept = asset,
            SeenAt = changes,
            AskedAt = releases,
        };
        return asset;
    }

    private void Announce(IEnumerable<Texture> textures)
    {
        if (TextureRead != null)
        {
            foreach (Texture texture in textures)
            {
                TextureRead(texture);
            }
        }
    }

    private static IEnumerable<Texture> PicturesOf(object? asset) => asset is Place place
        ? place.InSight(Game.Current.Clock.Time)
        : (asset as Texture ?? (asset as SpriteCollection)?.Texture ?? (asset as Figure)?.Texture) is { } texture ? [texture] : [];

    private static Texture ReadPicture(string file, string name) => new(name, File.ReadAllBytes(file));

    internal void ReleaseUnused(bool all)
    {
        releases++;
        foreach (Entry entry in entries.Values)
        {
            entry.SeenAt = -1;
            if (all || releases - entry.AskedAt > Patience)
            {
                // From here on only its users keep it alive. If there are none, the next garbage collection takes it.
                entry.Kept = null;
            }
        }
    }

    private static T? Alive<T>(Entry entry)
        where T : class => entry.Asset != null && entry.Asset.TryGetTarget(out object? asset) ? (T)(entry.Kept = asset) : null;

    internal static Texture? Texture(Bundle bundle, string path, string name)
    {
        string? file = bundle.Names.FirstOrDefault(file => file.EndsWith(".png", StringComparison.Ordinal) &&
            file.StartsWith(name, StringComparison.Ordinal) && file[name.Length] is ('.' or '@'));
        if (file == null)
        {
            return null;
        }
        string scale = file[name.Length..^4].Trim('@', 'x');
        return new(path, bundle.Read(file)!, scale.Length == 0 ? 1 : float.Parse(scale));
    }

    private T? Open<T>(string file, string path, string extension, Func<string, string, T?> read)
        where T : class
    {
        try
        {
            return read(file, path);
        }
        catch (Exception error)
        {
            log.Error($"{file}: {error.Message}");
            if (isDownloaded && error is InvalidDataException)
            {
                Folder.Discard(path + extension);
            }
            return null;
        }
    }

    private sealed record LayoutText(string Xml);

    private sealed record Entry(DateTime Written, WeakReference<object>? Asset)
    {
        public object? Kept { get; set; }

        /// <summary><see cref="Folder.Changes"/> when the file was last checked.</summary>
        public int SeenAt { get; set; }

        /// <summary>The number of releases when it was last asked for.</summary>
        public int AskedAt { get; set; }

        /// <summary>The asset is still in memory, or there was nothing to read.</summary>
        public bool IsThere => Asset == null || Asset.TryGetTarget(out _);
    }
}
