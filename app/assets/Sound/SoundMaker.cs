namespace Lanterns.App;

/// <summary>Plays sounds of one kind at the volume that the player has set for it, even while they are playing.</summary>
public abstract class SoundMaker : Component
{
    /// <summary>Its own: players on the same object don't turn each other down.</summary>
    public AudioSource Source { get; private set; } = null!;

    /// <summary>What the player has set.</summary>
    protected abstract float Volume { get; }

    protected override void OnCreated()
    {
        Source = Node.Add<AudioSource>();
        Source.Volume = Volume;
    }

    protected override void OnFrame() => Source.Volume = Volume;
}
