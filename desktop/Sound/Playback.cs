using Microsoft.Xna.Framework.Audio;

namespace Lanterns.Desktop.Sound;

/// <summary>One sound that is being played.</summary>
internal sealed class Playback(SoundClip clip, ISamples samples, float volume, float pitch, bool loops) : IPlayback
{
    /// <summary>How many pieces are queued at the sound card: one plays while the next one waits.</summary>
    private const int PiecesInHand = 2;

    /// <summary>Seconds in which a loop fades in. It begins in the echo of its own end, and would click.</summary>
    private const float LoopFade = 0.02f;

    private DynamicSoundEffectInstance? voice;
    private float loudness = 1;

    /// <summary>The factor that fades it in and out, and by how much that changes in a second.</summary>
    private float level = loops ? 0 : 1, rise = 1 / LoopFade;

    public SoundClip Clip { get; } = clip;

    public double Start { get; init; }

    public bool IsOver { get; private set; }

    public bool IsPlaying => !IsOver && !IsPaused;

    public float Volume { get; set; } = volume;

    public bool IsPaused { get; set; }

    public void Stop(float fade = 0)
    {
        if (fade > 0 && IsPlaying && voice != null)
        {
            rise = -1 / fade;
        }
        else if (!IsOver)
        {
            IsOver = true;
            voice?.Dispose();
            samples.Dispose();
        }
    }

    /// <summary>To be called in each frame: queues what was unpacked, and applies the volumes.</summary>
    /// <param name="master">the volume of everything</param>
    /// <param name="isAside">the game is in the background: all sounds pause</param>
    /// <param name="seconds">since the last frame</param>
    public void Update(float master, bool isAside, float seconds)
    {
        while (!IsOver && (voice?.PendingBufferCount ?? 0) < PiecesInHand && samples.Next() is { } piece)
        {
            voice ??= new(samples.Rate, samples.Channels == 1 ? AudioChannels.Mono : AudioChannels.Stereo)
            {
                Pitch = Math.Clamp(pitch, -1, 1),
            };
            voice.SubmitBuffer(piece);
        }
        if (!IsPaused && voice != null)
        {
            level = Math.Clamp(level + rise * seconds, 0, 1);
        }
        if ((samples.IsOver && voice is null or { PendingBufferCount: 0 }) || (rise < 0 && level == 0))
        {
            Stop();
        }
        if (IsOver || voice == null)
        {
            return;
        }
        float wanted = Math.Clamp(Volume * master * level, 0, 1);
        if (loudness != wanted || voice.State == SoundState.Stopped)
        {
            voice.Volume = loudness = wanted;
        }
        bool rests = IsPaused || isAside;
        if (rests && voice.State == SoundState.Playing)
        {
            voice.Pause();
        }
        else if (!rests && voice.State == SoundState.Paused)
        {
            voice.Resume();
        }
        else if (!rests && voice.State == SoundState.Stopped)
        {
            voice.Play();
        }
    }
}
