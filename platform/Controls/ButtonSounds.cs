namespace Lanterns.Platform;

/// <summary>How loud buttons click.</summary>
public sealed class ButtonSounds
{
    public float Volume { get; set; } = 1;
}
