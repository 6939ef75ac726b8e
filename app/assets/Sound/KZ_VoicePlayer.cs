namespace Lanterns.App;

/// <summary>Plays voices, usually one at a time. The music is softer meanwhile.</summary>
public sealed class KZ_VoicePlayer : SoundMaker
{
    private readonly ClipShelf clips = new("Voice");

    /// <summary>The remaining seconds of the last voice; negative after its end.</summary>
    public float voiceLength { get; private set; }

    protected override float Volume => KZ_GlobalData.instance?.voiceVolume ?? 1;

    /// <param name="alway">plays even while another voice is speaking</param>
    /// <param name="stop">stops the other voice first</param>
    public void Play(string? name, bool alway = false, bool stop = false)
    {
        if (!string.IsNullOrEmpty(name))
        {
            Speak(clips.Named(name), alway, stop);
        }
    }

    /// <param name="name">"Voice/0001_Win1"</param>
    public void PlayWithPath(string? name, bool alway = false, bool stop = false)
    {
        if (!string.IsNullOrEmpty(name))
        {
            Speak(clips.At(name), alway, stop);
        }
    }

    public void Stop()
    {
        voiceLength = 0;
        Source.Stop();
        Game.Own<Speech>().End();
    }

    /// <summary>Empties the cache, which also remembers missing sounds.</summary>
    public void ClearAudioClip() => clips.Clear();

    protected override void OnFrame()
    {
        base.OnFrame();
        voiceLength -= Delta;
    }

    private void Speak(SoundClip? clip, bool alway, bool stop)
    {
        if (stop)
        {
            Stop();
        }
        if (clip == null || (!alway && voiceLength > 0))
        {
            return;
        }
        if (voiceLength <= 0)
        {
            voiceLength = clip.Seconds;
        }
        Source.Volume = Volume;
        Source.PlayOnce(clip);
        Game.Own<Speech>().Begin(clip.Seconds);
    }
}
