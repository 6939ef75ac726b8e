namespace Lanterns.Platform;

/// <summary>
/// Plays one long sound, such as music, and short ones over it; all follow its volume at once. It stops when its object
/// is disabled, and can start again with it.
/// </summary>
public sealed class AudioSource : Component
{
    /// <summary>Seconds in which a loop fades out before another one begins.</summary>
    private const float ChangeSeconds = 0.5f;

    /// <summary>Seconds in which a short sound fades out to make room: cut off at once it would click.</summary>
    private const float GiveWaySeconds = 0.03f;

    private IPlayback? playback;

    /// <summary>Seconds until the clip starts, while the last loop is fading out.</summary>
    private float rest;
    private List<(IPlayback Playback, float Volume)> shorts = [];

    public SoundClip? Clip { get; set; }

    public float Volume
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                Balance();
            }
        }
    } = 1;

    public bool Loops { get; set; }

    /// <summary>Starts whenever its object is enabled.</summary>
    public bool PlaysOnEnable { get; set; }

    public bool IsPlaying => rest > 0 || playback is { IsPlaying: true };

    public bool IsPaused
    {
        get => rest <= 0 && playback is { IsPaused: true };
        set
        {
            rest = 0;
            playback?.IsPaused = value;
        }
    }

    /// <summary>How many short sounds it plays at once. One more stops the oldest.</summary>
    public int Most { get; set; } = int.MaxValue;

    /// <summary>Plays the clip from its beginning. A loop waits until the last one has faded out.</summary>
    public void Play()
    {
        rest = Loops && IsPlaying ? ChangeSeconds : 0;
        playback?.Stop(rest);
        playback = Clip == null ? null : Game.Speaker.Play(Clip, Loudness(), 0, Loops);
        playback?.IsPaused = rest > 0;
    }

    /// <summary>Stops all of its sounds.</summary>
    public void Stop()
    {
        playback?.Stop(Loops ? ChangeSeconds : 0);
        playback = null;
        rest = 0;
        shorts.ForEach(static one => one.Playback.Stop());
        shorts.Clear();
    }

    /// <summary>Plays a sound to its end without disturbing the others.</summary>
    /// <param name="pitch">in octaves, from -1 to 1</param>
    public void PlayOnce(SoundClip clip, float volume = 1, float pitch = 0)
    {
        shorts.RemoveAll(static one => !one.Playback.IsPlaying);
        if (shorts.Count >= Most)
        {
            shorts[0].Playback.Stop(GiveWaySeconds);
            shorts.RemoveAt(0);
        }
        shorts.Add((Game.Speaker.Play(clip, volume * Volume, pitch, false), volume));
    }

    protected internal override void OnEnabled()
    {
        if (PlaysOnEnable)
        {
            Play();
        }
    }

    protected internal override void OnFrame()
    {
        if (rest > 0)
        {
            rest -= Game.Clock.RealDelta;
            playback?.IsPaused = rest > 0;
        }
        if (Loops)
        {
            playback?.Volume = Loudness();
        }
    }

    protected internal override void OnDisabled() => Stop();

    protected internal override void OnCopied() => (playback, rest, shorts) = (null, 0, []);

    private float Loudness() => Loops ? Volume * Game.Own<Speech>().MusicShare : Volume;

    private void Balance()
    {
        playback?.Volume = Loudness();
        shorts.ForEach(one => one.Playback.Volume = one.Volume * Volume);
    }
}
