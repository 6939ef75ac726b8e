namespace Lanterns.App;

/// <summary>Lets a picture run through its frame: water, clouds, speed lines.</summary>
public sealed class ScrollingUVs : Component
{
    private Vector2 uvOffset;

    /// <summary>Widths and heights of the picture a second.</summary>
    public Vector2 UvAnimationRate { get; set; } = new(1, 0);

    protected override void OnLateFrame()
    {
        uvOffset += UvAnimationRate * Delta;
        if (Get<TextureQuad>() is { } picture)
        {
            picture.Offset = uvOffset;
        }
    }
}
