namespace Lanterns.App;

/// <summary>Loads music.</summary>
public sealed class KZ_AssetsBundleBattleBGMClass : Loader
{
    /// <summary>Comes with the program. The downloaded files have the same track as "WindElement".</summary>
    private const string Fallback = "BGM/Wind Element";

    public SoundClip? bgmClip { get; private set; }

    public void Load(string Bgm) => LoadWithPath("BGM/" + Bgm);

    /// <param name="Bgm">if it doesn't exist, the track that came with the game is loaded</param>
    public void LoadWithPath(string Bgm) => (bgmClip, Loaded) = (Find(Bgm), true);

    public override void Reset()
    {
        base.Reset();
        bgmClip = null;
    }

    internal static SoundClip? Find(string path) => Game.Current.Assets.Sound(path) ?? Game.Current.Assets.Sound(Fallback);
}
