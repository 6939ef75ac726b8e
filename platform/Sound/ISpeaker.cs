namespace Lanterns.Platform;

/// <summary>Plays sounds.</summary>
public interface ISpeaker
{
    /// <summary>The volume of everything, from 0 to 1.</summary>
    float Volume { get; set; }

    /// <param name="volume">from 0 to 1</param>
    /// <param name="pitch">in octaves, from -1 to 1</param>
    IPlayback Play(SoundClip clip, float volume, float pitch, bool loops);
}

/// <summary>One sound that is being played.</summary>
public interface IPlayback
{
    bool IsPlaying { get; }

    float Volume { get; set; }

    bool IsPaused { get; set; }

    /// <param name="fade">seconds in which it fades out first</param>
    void Stop(float fade = 0);
}

/// <summary>For games without a sound device: all sounds take their time, but can't be heard.</summary>
public sealed class SilentSpeaker : ISpeaker
{
    public float Volume { get; set; } = 1;

    public IPlayback Play(SoundClip clip, float volume, float pitch, bool loops) => new Silence(clip, volume, loops);

    private sealed class Silence(SoundClip clip, float volume, bool loops) : IPlayback
    {
        private readonly Clock clock = Game.Current.Clock;
        private readonly double end = loops ? double.MaxValue : Game.Current.Clock.RealTime + clip.Seconds;
        private bool isStopped;

        public bool IsPlaying => !isStopped && !IsPaused && clock.RealTime < end;

        public float Volume { get; set; } = volume;

        public bool IsPaused { get; set; }

        public void Stop(float fade = 0) => isStopped = true;
    }
}
