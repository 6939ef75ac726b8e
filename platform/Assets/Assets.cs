using System.Text.RegularExpressions;

namespace Lanterns.Platform;

/// <summary>
/// Pictures, sprites, sounds and texts by path. Downloaded files take precedence over those that came with the program;
/// <see cref="Saved"/> and <see cref="BuiltIn"/> look in only one of the two.
/// </summary>
public sealed partial class Assets
{
    private readonly Game game;
    private readonly Dictionary<string, SpriteCollection?> labels = [];

    internal Assets(Game game)
    {
        this.game = game;
        Saved = new(game.Folders.Saved, game.Log, isDownloaded: true);
        BuiltIn = new(game.Folders.BuiltIn, game.Log);
    }

    public AssetFolder Saved { get; }

    public AssetFolder BuiltIn { get; }

    /// <summary>
    /// Called with each picture that was read, so that the renderer can start unpacking it. Also with one that the
    /// renderer has dropped, when it is asked for again.
    /// </summary>
    public Action<Texture>? TextureRead { set => Saved.TextureRead = BuiltIn.TextureRead = value; }

    /// <summary>Whether pictures are still being unpacked. Set by the program if it has a window.</summary>
    public Func<bool>? ArePicturesComing { private get; set; }

    /// <summary>
    /// Some pictures are still being unpacked, and drawing them now would stall a frame: a new screen can wait a
    /// moment.
    /// </summary>
    public bool AwaitsPictures => ArePicturesComing?.Invoke() == true;

    public Texture? Texture(string path) => Saved.Texture(path) ?? BuiltIn.Texture(path);

    /// <summary>A collection of pictures, or of labels: "TC/UI/CommonTextSpriteCollection".</summary>
    public SpriteCollection? Sprites(string path) => Labels(path) ?? Saved.Sprites(path) ?? BuiltIn.Sprites(path);

    public string? Text(string path) => Saved.Text(path) ?? BuiltIn.Text(path);

    public Place? Place(string path) => Saved.Place(path) ?? BuiltIn.Place(path);

    public Figure? Figure(string path) => Saved.Figure(path) ?? BuiltIn.Figure(path);

    public SoundClip? Sound(string path, string? name = null) => Saved.Sound(path, name) ?? BuiltIn.Sound(path, name);

    /// <summary>One sprite: "Kit/KitSpriteCollection/panel".</summary>
    public Picture? Picture(string path)
    {
        int slash = path.LastIndexOf('/');
        return slash < 0 ? null : Sprites(path[..slash])?[path[(slash + 1)..]];
    }

    /// <summary>
    /// A sprite that only one screen uses. Its collection is read when the first of its sprites is asked for.
    /// </summary>
    public Picture? PictureOfScreen(string name) =>
        (Saved.Parts?[name] ?? BuiltIn.Parts?[name]) is { } collection ? Sprites(collection)?[name] : null;

    /// <summary>
    /// Releases what nothing on the stage uses any more. What was asked for recently is kept for a while, as players go
    /// back and forth between the same screens.
    /// </summary>
    /// <param name="all">release the recent ones, too</param>
    public void ReleaseUnused(bool all = false)
    {
        Saved.ReleaseUnused(all);
        BuiltIn.ReleaseUnused(all);
        game.Layouts.ReleaseUnused();
    }

    private SpriteCollection? Labels(string path)
    {
        if (!labels.TryGetValue(path, out SpriteCollection? collection))
        {
            Match match = LabelPath().Match(path);
            collection = match.Success
                ? game.Texts.Labels.Collection(match.Groups[2].Value, match.Groups[1].Value.ToLowerInvariant())
                : null;
            labels.Add(path, collection);
        }
        return collection;
    }

    [GeneratedRegex("^(TC|JP|SC|EN)/UI/(.+?)(?:Text)?SpriteCollection$")]
    private static partial Regex LabelPath();
}
