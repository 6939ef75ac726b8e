namespace Lanterns.App;

/// <summary>Loads a short sound.</summary>
public abstract class SoundLoader : Loader
{
    public SoundClip? voiceClip { get; private set; }

    /// <summary>The folder for names without a path.</summary>
    protected abstract string Folder { get; }

    public void Load(string name) => LoadWithPath($"{Folder}/{name}");

    /// <param name="path">with or without an extension</param>
    public void LoadWithPath(string path) => (voiceClip, Loaded) = (Game.Assets.Sound(Path.ChangeExtension(path, null)), true);

    public override void Reset()
    {
        base.Reset();
        voiceClip = null;
    }
}
