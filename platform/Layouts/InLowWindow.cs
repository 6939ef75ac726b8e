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

    /// <summary>How much larger its sprite, its mask or its list is then, and what it lets touch.</summary>
    public Vector2 Grown { get; set; }

    /// <summary>Nothing is in between: in every window that is lower than this, it is as in the lowest. For another order of things.</summary>
    public float Below { get; set; }

    protected internal override void OnCreated() => Follow();

    protected internal override void OnFrame() => Follow();

    private void Follow()
    {
        float high = Math.Min(Game.Screen.UnitsHigh, Screen.UsualHeight);
        float low = Below > 0 ? high < Below ? 1 : 0 : (Screen.UsualHeight - high) / (Screen.UsualHeight - Screen.LowestHeight);
        if (low == applied)
        {
            return;
        }
        Node.Position += new Vector3(Moved * (low - applied), 0);
        float size = float.Lerp(1, Scale, low) / float.Lerp(1, Scale, applied);
        Node.Scale *= new Vector3(size, size, 1);
        if (Grown != Vector2.Zero)
        {
            Grow(Grown * (low - applied));
        }
        applied = low;
    }

    private void Grow(Vector2 by)
    {
        Node face = Node;
        if (Get<TouchArea>() is { } touch)
        {
            touch.Size += by;
            face = (touch as Button)?.Graphic ?? Node;
        }
        face.Get<Sprite>()?.Size += by;
        Get<ScrollArea>()?.VisibleLength += by.Y / Node.Scale.Y;
        face.Get<Mask>()?.Box += new Vector4(-by / 2, by.X / 2, by.Y / 2);
    }
}
