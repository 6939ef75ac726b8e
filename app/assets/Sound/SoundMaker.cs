namespace Lanterns.App;

/// <summary>Plays one kind of sounds at the volume that the player has set. Changes take effect at once.</summary>
public abstract class SoundMaker : Component
{
    /// <summary>Each has its own source, so that several on the same object don't change each other's volume.</summary>
    public AudioSource Source { get; private set; } = null!;

    /// <summary>The player's setting.</summary>
    protected abstract float Volume { get; }

    protected override void OnCreated()
    {
        Source = Node.Add<AudioSource>();
        Source.Volume = Volume;
    }

    protected override void OnFrame() => Source.Volume = Volume;
}
