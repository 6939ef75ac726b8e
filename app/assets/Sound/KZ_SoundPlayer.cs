namespace Lanterns.App;

/// <summary>Plays sound effects.</summary>
public sealed class KZ_SoundPlayer : SoundMaker
{
    /// <summary>
    /// Repeated hits vary at random by this many octaves and this share of their volume, to sound less mechanical.
    /// </summary>
    private const float PitchSpread = 0.057f, VolumeSpread = 0.2f;

    private readonly ClipShelf clips = new("Sound");

    protected override float Volume => KZ_GlobalData.instance?.sfxVolume ?? 1;

    /// <param name="name">"Toast"; an empty name plays nothing</param>
    /// <param name="share">the share of the usual volume</param>
    /// <param name="pitch">in octaves</param>
    public void Play(string? name, float share = 1, float pitch = 0)
    {
        if (!string.IsNullOrEmpty(name))
        {
            Play(name, clips.Named(name), share, pitch);
        }
    }

    /// <param name="name">"Sound/Toast"</param>
    public void PlayWithPath(string? name)
    {
        if (!string.IsNullOrEmpty(name))
        {
            Play(name, clips.At(name));
        }
    }

    /// <summary>Adds a sound that was loaded in advance.</summary>
    public void AddPreLoadAudioClip(string name, SoundClip audioRes)
    {
        if (name.Length > 0)
        {
            clips.Add(name, audioRes);
        }
    }

    /// <summary>Empties the cache, which also remembers missing sounds.</summary>
    public void ClearAudioClip() => clips.Clear();

    private void Play(string name, SoundClip? clip, float share = 1, float pitch = 0)
    {
        if (clip == null)
        {
            return;
        }
        Source.Volume = Volume;
        if (name.Contains("Hit", StringComparison.Ordinal))
        {
            RandomSource chance = Game.RandomForShow;
            Source.PlayOnce(clip, share * chance.Between(1 - VolumeSpread, 1), pitch + chance.Between(-PitchSpread, PitchSpread));
        }
        else
        {
            Source.PlayOnce(clip, share, pitch);
        }
    }
}
