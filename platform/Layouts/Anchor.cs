namespace Lanterns.Platform;

/// <summary>
/// Keeps its object at the same distance from an edge of the interface when the window changes its shape. Its place counts
/// from that edge; whoever moves it on is not disturbed.
/// </summary>
public sealed class Anchor : Component
{
    private Vector2 applied;

    /// <summary>"top", "bottom", "left", "right", or two of them: "top left".</summary>
    public string Edges { get; set; } = "";

    protected internal override void OnCreated() => Follow();

    protected internal override void OnFrame() => Follow();

    private void Follow()
    {
        float high = Game.Screen.UnitsHigh / 2, wide = Screen.UnitsWide / 2;
        var edge = new Vector2(
            Edges.Contains("left") ? -wide : Edges.Contains("right") ? wide : 0,
            Edges.Contains("top") ? high : Edges.Contains("bottom") ? -high : 0);
        if (edge != applied)
        {
            Node.Position += new Vector3(edge - applied, 0);
            applied = edge;
        }
    }
}
