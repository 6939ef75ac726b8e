namespace Lanterns.App;

/// <summary>
/// The sounds that one player has fetched, by the name that was asked for. A missing one is silence and one line in the log,
/// until the shelf is cleared.
/// </summary>
internal sealed class ClipShelf(string folder)
{
    private readonly Dictionary<string, SoundClip?> clips = [];

    public SoundClip? Named(string name) => Get(name, $"{folder}/{name}");

    /// <param name="path">with or without an extension</param>
    public SoundClip? At(string path) => Get(path, Path.ChangeExtension(path, null));

    public void Add(string name, SoundClip clip) => clips.TryAdd(name, clip);

    public void Clear() => clips.Clear();

    private SoundClip? Get(string name, string path)
    {
        if (!clips.TryGetValue(name, out SoundClip? clip))
        {
            clip = Game.Current.Assets.Sound(path);
            clips.Add(name, clip);
            if (clip == null)
            {
                KZ_Log.Warning($"There is no sound {path}.");
            }
        }
        return clip;
    }
}
