namespace Lanterns.App;

/// <summary>A long text that rises over the stage, as at the end of a film.</summary>
internal sealed class SceneScroll(Text words)
{
    private const float Edge = 540, Speed = 150;

    public bool IsRunning => words.Node.Active;

    public void Show(string text)
    {
        words.Words = text;
        words.Node.Y = -Edge;
        words.Node.Active = true;
    }

    /// <returns>whether it has just left the stage</returns>
    public bool Step(float seconds)
    {
        if (!IsRunning)
        {
            return false;
        }
        words.Node.Y += seconds * Speed;
        return !(words.Node.Active = words.Node.Y <= Edge + words.Extent.Y);
    }
}
