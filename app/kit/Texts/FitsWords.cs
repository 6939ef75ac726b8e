namespace Lanterns.App;

/// <summary>Keeps its sprite as wide as the text on it.</summary>
public sealed class FitsWords : Component
{
    public Text? Words { get; set; }

    /// <summary>The free space beside the text, on both sides together.</summary>
    public float Around { get; set; } = 48;

    /// <summary>The smallest width.</summary>
    public float Least { get; set; }

    protected override void OnLateFrame()
    {
        if (Words != null && Get<Sprite>() is { } sprite)
        {
            sprite.Size = sprite.Size with { X = Math.Max(Least, Words.Extent.X + Around) };
        }
    }
}
