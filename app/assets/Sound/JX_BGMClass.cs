namespace Lanterns.App;

/// <summary>
/// Plays the music, one track at a time. It goes on in later scenes until another track is played. The name of a track is its
/// path, such as "BGM/TitleAndMap".
/// </summary>
public sealed class JX_BGMClass : Single<JX_BGMClass>
{
    public const string Home = "BGM/TitleAndMap";

    public string curBGM => Music.Instance.Track;

    /// <summary>The track to go back to.</summary>
    public string oldBGM { get; set; } = "";

    /// <param name="force">restarts the track if it is already playing</param>
    public void Play(string? bgm, bool force = false)
    {
        bool isHeard = bgm == curBGM && Music.Instance.Source.IsPlaying;
        // If the track is missing, the current one goes on.
        if (!string.IsNullOrEmpty(bgm) && (!isHeard || force) && KZ_AssetsBundleBattleBGMClass.Find(bgm) is { } clip)
        {
            Music.Instance.Play(bgm, clip);
        }
    }

    /// <summary>Restarts the current track, or stops it.</summary>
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

    /// <summary>Plays a track once, over the music.</summary>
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
