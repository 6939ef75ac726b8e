namespace Lanterns.Platform;

/// <summary>
/// Plays one long sound, such as music, and short ones over it. It falls silent when its object is switched off, and begins
/// again with it if it was told to.
/// </summary>
public sealed class AudioSource : Component
{
    private IPlayback? playback;

    public SoundClip? Clip { get; set; }

    public float Volume
    {
        get;
        set
        {
            field = value;
            playback?.Volume = value;
        }
    } = 1;

    public bool Loops { get; set; }

    /// <summary>Starts whenever its object comes into use.</summary>
    public bool PlaysOnEnable { get; set; }

    public bool IsPlaying => playback is { IsPlaying: true };

    public bool IsPaused
    {
        get => playback is { IsPaused: true };
        set => playback?.IsPaused = value;
    }

    /// <summary>From the beginning.</summary>
    public void Play()
    {
        Stop();
        playback = Clip == null ? null : Game.Speaker.Play(Clip, Volume, 0, Loops);
    }

    public void Stop()
    {
        playback?.Stop();
        playback = null;
    }

    /// <summary>Plays a sound to its end without disturbing the other.</summary>
    public void PlayOnce(SoundClip clip, float volume = 1) => Game.Speaker.Play(clip, volume * Volume, 0, false);

    protected internal override void OnEnabled()
    {
        if (PlaysOnEnable)
        {
            Play();
        }
    }

    protected internal override void OnDisabled() => Stop();

    protected internal override void OnCopied() => playback = null;
}
