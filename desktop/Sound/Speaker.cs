using Microsoft.Xna.Framework.Audio;

namespace Lanterns.Desktop.Sound;

/// <summary>Plays sounds on the machine's sound device.</summary>
internal sealed class Speaker : ISpeaker, IDisposable
{
    private const int MostEffects = 12;

    /// <summary>Longer sounds are unpacked while they play.</summary>
    private const float LongestEffect = 15;

    /// <summary>The same effect twice within this time would only sound louder, so it is played once.</summary>
    private const double ShortestGap = 0.03;

    private readonly Log log;
    private readonly List<Playback> playing = [];
    private double time;

    private Speaker(Log log) => this.log = log;

    public float Volume { get; set; } = 1;

    /// <summary>Without a sound device the game is silent, and the log says so.</summary>
    public static ISpeaker Open(Log log)
    {
        Native.HushSoundLibrary();
        try
        {
            using var probe = new DynamicSoundEffectInstance(44100, AudioChannels.Stereo);
            return new Speaker(log);
        }
        catch (Exception error)
        {
            log.Warn($"No sound device could be opened; the game is silent ({error.GetType().Name}).");
            return new SilentSpeaker();
        }
    }

    public IPlayback Play(SoundClip clip, float volume, float pitch, bool loops)
    {
        bool isEffect = clip.Seconds <= LongestEffect;
        if (isEffect && !loops)
        {
            if (playing.Find(one => ReferenceEquals(one.Clip, clip) && time - one.Start < ShortestGap) is { } twin)
            {
                return twin;
            }
            if (playing.Count(static one => one.Clip.Seconds <= LongestEffect) >= MostEffects)
            {
                playing.Find(static one => one.Clip.Seconds <= LongestEffect)!.Stop();
            }
        }
        try
        {
            var playback = new Playback(clip, isEffect ? new ShortSound(clip, loops) : new LongSound(clip, loops),
                volume, pitch, loops)
            {
                Start = time,
            };
            playing.Add(playback);
            return playback;
        }
        catch (Exception error)
        {
            log.Error($"Sound {clip.Name}: {error.GetBaseException().Message}");
            return new SilentSpeaker().Play(clip, volume, pitch, false);
        }
    }

    /// <param name="seconds">since the last frame</param>
    /// <param name="isAside">the game is in the background: all sounds pause</param>
    public void Update(double seconds, bool isAside)
    {
        time += seconds;
        for (int i = playing.Count - 1; i >= 0; i--)
        {
            Playback one = playing[i];
            try
            {
                one.Update(Volume, isAside, (float)seconds);
            }
            catch (Exception error)
            {
                log.Error($"Sound {one.Clip.Name}: {error.GetBaseException().Message}");
                one.Stop();
            }
            if (one.IsOver)
            {
                playing.RemoveAt(i);
            }
        }
    }

    public void Dispose()
    {
        playing.ForEach(static one => one.Stop());
        playing.Clear();
    }
}
