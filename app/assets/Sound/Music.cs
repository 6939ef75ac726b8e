namespace Lanterns.App;

/// <summary>What the music comes from. It outlives the scenes: a track that the next one wants too goes on.</summary>
internal sealed class Music : Lasting<Music>
{
    public AudioSource Source { get; private set; } = null!;

    /// <summary>What it plays, by its path.</summary>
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
