using Microsoft.Xna.Framework.Audio;

namespace Lanterns.Desktop.Sound;

/// <summary>One sound on its way to the loudspeaker.</summary>
internal sealed class Playback(SoundClip clip, ISamples samples, float volume, float pitch, bool loops) : IPlayback
{
    /// <summary>Pieces that the sound card has in hand; one plays while the next waits.</summary>
    private const int PiecesInHand = 2;

    /// <summary>A loop begins in the echo of its own end: without a fade it clicks.</summary>
    private const float LoopFade = 0.02f;

    private DynamicSoundEffectInstance? voice;
    private float loudness = 1;

    /// <summary>Its share of the volume, and how that changes in a second.</summary>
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

    /// <summary>Once a frame: hands over what was unpacked, and follows the volumes.</summary>
    /// <param name="master">the volume over everything</param>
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
