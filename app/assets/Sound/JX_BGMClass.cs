namespace Lanterns.App;

/// <summary>
/// The music of a scene: one track at a time, which goes on until another one is asked for. A track is named by its path,
/// "BGM/TitleAndMap".
/// </summary>
public sealed class JX_BGMClass : Single<JX_BGMClass>
{
    public const string Home = "BGM/TitleAndMap";

    private AudioSource source = null!;

    public string curBGM { get; private set; } = "";

    /// <summary>The track to go back to.</summary>
    public string oldBGM { get; set; } = "";

    private static float Volume => KZ_GlobalData.instance?.bgmVolume ?? 1;

    /// <param name="force">a track that plays already begins anew</param>
    public void Play(string? bgm, bool force = false)
    {
        if (string.IsNullOrEmpty(bgm) || (bgm == curBGM && !force))
        {
            return;
        }
        // Without the track the other one goes on, and asking again tries again.
        if (KZ_AssetsBundleBattleBGMClass.Find(bgm) is { } clip)
        {
            curBGM = bgm;
            source.Clip = clip;
            source.Play();
        }
    }

    /// <summary>Starts the current track from its beginning, or stops it.</summary>
    public void Play(bool play)
    {
        if (play)
        {
            source.Play();
        }
        else
        {
            source.Stop();
        }
    }

    /// <summary>Plays a piece once over the music.</summary>
    public void PlayOne(string? bgm)
    {
        if (!string.IsNullOrEmpty(bgm) && KZ_AssetsBundleBattleBGMClass.Find(bgm) is { } clip)
        {
            source.PlayOnce(clip);
        }
    }

    public void PlayDefaultHome() => Play(Home);

    public void SaveOldBG() => oldBGM = curBGM;

    public void PlayOld() => Play(oldBGM, true);

    protected override void OnCreated()
    {
        base.OnCreated();
        source = Node.Add<AudioSource>();
        (source.Loops, source.Volume) = (true, Volume);
    }

    protected override void OnFrame() => source.Volume = Volume;
}
