namespace Lanterns.Platform;

/// <summary>
/// Moves and resizes its object in windows of an unusual height. For what stands in the middle, where there is less
/// room or more; <see cref="Anchor"/> keeps the rest at the edges.
/// </summary>
public abstract class FollowsHeight : Component
{
    private float applied;

    /// <summary>How far it has moved in the lowest or highest window.</summary>
    public Vector2 Moved { get; set; }

    public float Scale { get; set; } = 1;

    /// <summary>How much its sprite, mask, list or touch area has grown there.</summary>
    public Vector2 Grown { get; set; }

    /// <summary>In a list, places count in thousandths.</summary>
    private bool IsInList => Node.Parent is { } parent
        && (parent.Get<ScrollArea>() != null || parent.Parent?.Get<ScrollArea>()?.Content == parent);

    /// <summary>Where this height lies between the usual one, 0, and the lowest or highest, 1.</summary>
    protected abstract float Gone(float high);

    protected internal override void OnCreated() => Follow();

    protected internal override void OnFrame() => Follow();

    private void Follow()
    {
        float gone = Math.Clamp(Gone(Game.Screen.UnitsHigh), 0, 1);
        if (gone == applied)
        {
            return;
        }
        Node.Position += new Vector3(Moved * (gone - applied) / (IsInList ? 1000 : 1), 0);
        float size = float.Lerp(1, Scale, gone) / float.Lerp(1, Scale, applied);
        Node.Scale *= new Vector3(size, size, 1);
        if (Grown != Vector2.Zero)
        {
            Grow(Grown * (gone - applied));
        }
        applied = gone;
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
