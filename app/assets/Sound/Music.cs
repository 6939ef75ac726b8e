namespace Lanterns.App;

/// <summary>The source of the music. It outlives scenes, so that a track can go on in the next one.</summary>
internal sealed class Music : Lasting<Music>
{
    public AudioSource Source { get; private set; } = null!;

    /// <summary>The path of the current track.</summary>
    public string Track { get; private set; } = "";

    public void Play(string track, SoundClip clip)
    {
        (Track, Source.Clip) = (track, clip);
        Source.Play();
    }

    protected override void OnFirst()
    {
        Source = Node.Add<AudioSource>();
        Source.Loops = true;
        OnFrame();
    }

    protected override void OnFrame() => Source.Volume = KZ_GlobalData.instance?.bgmVolume ?? 1;
}
