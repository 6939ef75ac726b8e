namespace Lanterns.App;

/// <summary>A long text that scrolls over the stage, like the credits of a film.</summary>
internal sealed class SceneScroll(Node layer)
{
    private const float Edge = 540, Speed = 150;

    private readonly Text words = layer.Find<Text>("Text")!;

    public bool IsRunning => layer.Active;

    public void Show(string text)
    {
        words.Words = text;
        words.Node.Y = -Edge;
        layer.Active = true;
    }

    /// <returns>whether it has just left the stage</returns>
    public bool Step(float seconds)
    {
        if (!IsRunning)
        {
            return false;
        }
        words.Node.Y += seconds * Speed;
        return !(layer.Active = words.Node.Y <= Edge + words.Extent.Y);
    }
}
