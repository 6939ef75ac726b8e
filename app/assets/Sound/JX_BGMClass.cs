namespace Lanterns.App;

/// <summary>
/// The music of a scene: one track at a time, which goes on until another one is asked for, in this scene or a later one. A
/// track is named by its path, "BGM/TitleAndMap".
/// </summary>
public sealed class JX_BGMClass : Single<JX_BGMClass>
{
    public const string Home = "BGM/TitleAndMap";

    public string curBGM => Music.Instance.Track;

    /// <summary>The track to go back to.</summary>
    public string oldBGM { get; set; } = "";

    /// <param name="force">a track that plays already begins again</param>
    public void Play(string? bgm, bool force = false)
    {
        bool isHeard = bgm == curBGM && Music.Instance.Source.IsPlaying;
        // Without the track the other one goes on, and asking again tries again.
        if (!string.IsNullOrEmpty(bgm) && (!isHeard || force) && KZ_AssetsBundleBattleBGMClass.Find(bgm) is { } clip)
        {
            Music.Instance.Play(bgm, clip);
        }
    }

    /// <summary>Starts the current track from its beginning, or stops it.</summary>
    public void Play(bool play)
    {
        if (play)
        {
            Music.Instance.Source.Play();
        }
        else
        {
            Music.Instance.Source.Stop();
        }
    }

    /// <summary>Plays a piece once over the music.</summary>
    public void PlayOne(string? bgm)
    {
        if (!string.IsNullOrEmpty(bgm) && KZ_AssetsBundleBattleBGMClass.Find(bgm) is { } clip)
        {
            Music.Instance.Source.PlayOnce(clip);
        }
    }

    public void PlayDefaultHome() => Play(Home);

    public void SaveOldBG() => oldBGM = curBGM;

    public void PlayOld() => Play(oldBGM, true);
}
