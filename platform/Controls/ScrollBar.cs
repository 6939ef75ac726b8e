namespace Lanterns.Platform;

/// <summary>
/// Shows how far an area is scrolled, and scrolls it. Only visible while there is something to scroll.
/// </summary>
public sealed class ScrollBar : TouchArea
{
    private float seenLength = -1, fittedTo;

    public ScrollBar() => TakesDrags = true;

    /// <summary>The one that it stands in, unless another is given. Then it is as long as that.</summary>
    public ScrollArea? Area { get; set; }

    /// <summary>The room between it and both ends of the list that it stands in.</summary>
    public Vector2 Margins { get; set; } = new(16);

    /// <summary>The groove, and what moves in it.</summary>
    public Sprite? Background { get; set; }

    public Sprite? Thumb { get; set; }

    protected internal override void OnCreated() => Area ??= Node.GetAbove<ScrollArea>();

    protected internal override void OnDrag(Vector2 units, Vector2 pixels)
    {
        float way = Size.Y - (Thumb?.Size.Y ?? 0);
        if (Area != null && way > 0)
        {
            Area.Value = Math.Clamp(Area.Value - units.Y / Node.Scale.Y / way, 0, 1);
        }
    }

    protected internal override void OnLateFrame()
    {
        if (Area is not { Node.IsDestroyed: false } || Thumb == null)
        {
            return;
        }
        bool isNeeded = Area.End > 0 && Area.Node.IsActiveInTree;
        if (Thumb.Enabled != isNeeded)
        {
            Thumb.Enabled = isNeeded;
            Background?.Enabled = isNeeded;
        }
        if (!isNeeded)
        {
            return;
        }
        if (Node.Parent == Area.Node && fittedTo != Area.VisibleLength)
        {
            Fit(Area.VisibleLength);
        }
        if (seenLength != Area.ContentLength)
        {
            seenLength = Area.ContentLength;
            Thumb.Size = Thumb.Size with { Y = Math.Max(96, Size.Y * Area.VisibleLength / Area.ContentLength) };
        }
        if (Thumb.Color.A != Area.Arrived)
        {
            Thumb.Color = Thumb.Color with { A = Area.Arrived };
            Background?.Color = Background.Color with { A = Area.Arrived };
        }
        float y = (Size.Y - Thumb.Size.Y) * (0.5f - Area.Value);
        if (Thumb.Node.Y != y)
        {
            Thumb.Node.Y = y;
        }
    }

    private void Fit(float length)
    {
        (fittedTo, seenLength) = (length, -1);
        Node.Y = -(length + (Margins.X - Margins.Y) * Node.Scale.Y) / 2;
        Size = Size with { Y = length / Node.Scale.Y - Margins.X - Margins.Y };
        Background?.Size = Size;
    }
}
