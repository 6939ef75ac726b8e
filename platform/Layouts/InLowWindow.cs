namespace Lanterns.Platform;

/// <summary>
/// Where its object stands in the lowest window, and how large it is there; in a higher one it is in between. For what gives way
/// in the middle, while <see cref="Anchor"/> keeps the rest at the edges.
/// </summary>
public sealed class InLowWindow : Component
{
    private float applied;

    /// <summary>How far it has moved then.</summary>
    public Vector2 Moved { get; set; }

    public float Scale { get; set; } = 1;

    protected internal override void OnCreated() => Follow();

    protected internal override void OnFrame() => Follow();

    private void Follow()
    {
        float low = (Screen.HighestHeight - Game.Screen.UnitsHigh) / (Screen.HighestHeight - Screen.LowestHeight);
        if (low != applied)
        {
            Node.Position += new Vector3(Moved * (low - applied), 0);
            float size = float.Lerp(1, Scale, low) / float.Lerp(1, Scale, applied);
            Node.Scale *= new Vector3(size, size, 1);
            applied = low;
        }
    }
}
