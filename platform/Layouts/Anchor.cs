namespace Lanterns.Platform;

/// <summary>
/// Keeps its object at the same distance from an edge of the interface when the window changes its shape. Its place in
/// the layout counts from that edge. It can still be moved freely.
/// </summary>
public sealed class Anchor : Component
{
    private Vector3 applied;
    private float seenHigh;

    /// <summary>"top", "bottom", "left", "right", or two of them: "top left".</summary>
    public string Edges { get; set; } = "";

    protected internal override void OnCreated() => Follow();

    protected internal override void OnFrame() => Follow();

    private void Follow()
    {
        float high = Game.Screen.UnitsHigh;
        if (high != seenHigh)
        {
            Vector3 edge = At(high);
            Node.Position += edge - applied;
            (applied, seenHigh) = (edge, high);
        }
    }

    /// <summary>The place of its edge in an interface of this height.</summary>
    internal Vector3 At(float high) => new(
        Edges.Contains("left") ? -Screen.UnitsWide / 2 : Edges.Contains("right") ? Screen.UnitsWide / 2 : 0,
        Edges.Contains("top") ? high / 2 : Edges.Contains("bottom") ? -high / 2 : 0, 0);
}
