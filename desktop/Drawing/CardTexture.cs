namespace Lanterns.Desktop.Drawing;

/// <summary>The graphics card's copy of a texture.</summary>
internal sealed class CardTexture(Texture2D texture)
{
    public Texture2D Texture { get; } = texture;

    /// <summary>The number of the last frame that drew it.</summary>
    public int LastUsed { get; set; }
}
