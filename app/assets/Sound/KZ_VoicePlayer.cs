namespace Lanterns.App;

/// <summary>Lets characters speak, one at a time unless somebody insists. Music steps back meanwhile.</summary>
public sealed class KZ_VoicePlayer : SoundMaker
{
    private readonly ClipShelf clips = new("Voice");

    /// <summary>Seconds that the last voice still speaks; goes on below 0.</summary>
    public float voiceLength { get; private set; }

    protected override float Volume => KZ_GlobalData.instance?.voiceVolume ?? 1;

    /// <param name="alway">speaks over another voice, which otherwise goes first</param>
    /// <param name="stop">ends the other voice</param>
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

    /// <summary>Forgets them all, also which are missing.</summary>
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
