namespace Lanterns.App;

/// <summary>
/// A cache of sounds, by the names that were used to load them. A missing sound is silent, and logged once until the cache is
/// cleared.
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
