namespace Lanterns.App;

/// <summary>Keeps its object right behind a left-aligned text, however long the text is.</summary>
public sealed class AfterWords : Component
{
    public Text? Words { get; set; }

    public float Gap { get; set; } = 16;

    protected override void OnLateFrame()
    {
        if (Words != null)
        {
            Node.X = Words.Node.X + Words.Extent.X + Gap;
        }
    }
}
