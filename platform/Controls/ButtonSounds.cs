namespace Lanterns.Platform;

/// <summary>The volume of all buttons' sounds.</summary>
public sealed class ButtonSounds
{
    public float Volume { get; set; } = 1;
}
