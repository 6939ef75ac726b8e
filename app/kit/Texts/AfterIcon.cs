namespace Lanterns.App;

/// <summary>Keeps words and the icon before them in the middle together, however long the words are.</summary>
public sealed class AfterIcon : Component
{
    [Child] private readonly Text words = null!;

    /// <summary>The width of the icon and the gap after it.</summary>
    public float Room { get; set; }

    protected override void OnLateFrame() => Node.X = (Room - words.Extent.X) / 2;
}
