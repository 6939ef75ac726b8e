namespace Lanterns.App;

/// <summary>Keeps its sprite as wide as the words that stand on it.</summary>
public sealed class FitsWords : Component
{
    public Text? Words { get; set; }

    /// <summary>What is left free beside them, on both sides together.</summary>
    public float Around { get; set; } = 48;

    protected override void OnLateFrame()
    {
        if (Words != null && Get<Sprite>() is { } sprite)
        {
            sprite.Size = sprite.Size with { X = Words.Extent.X + Around };
        }
    }
}
