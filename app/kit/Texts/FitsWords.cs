namespace Lanterns.App;

/// <summary>Keeps its sprite as wide as the words that stand on it.</summary>
public sealed class FitsWords : Component
{
    public Text? Words { get; set; }

    /// <summary>What is left free beside them, on both sides together.</summary>
    public float Around { get; set; } = 48;

    /// <summary>It never gets narrower.</summary>
    public float Least { get; set; }

    protected override void OnLateFrame()
    {
        if (Words != null && Get<Sprite>() is { } sprite)
        {
            sprite.Size = sprite.Size with { X = Math.Max(Least, Words.Extent.X + Around) };
        }
    }
}
