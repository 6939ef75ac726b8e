namespace Lanterns.App;

/// <summary>Stands right after words that stand at their left end, however long these are.</summary>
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
