namespace Lanterns.App;

/// <summary>Plays a screen's effects.</summary>
public sealed class KZ_SoundPlayer : SoundMaker
{
    /// <summary>Repeated blows differ by this many octaves and by this share of their volume, or they sound like a machine.</summary>
    private const float PitchSpread = 0.057f, VolumeSpread = 0.2f;

    private readonly ClipShelf clips = new("Sound");

    protected override float Volume => KZ_GlobalData.instance?.sfxVolume ?? 1;

    /// <param name="name">"Toast"; an empty one is no sound</param>
    /// <param name="share">of the volume</param>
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

    /// <summary>Takes a sound that its owner has fetched already.</summary>
    public void AddPreLoadAudioClip(string name, SoundClip audioRes)
    {
        if (name.Length > 0)
        {
            clips.Add(name, audioRes);
        }
    }

    /// <summary>Forgets them all, also which are missing.</summary>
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
