namespace Lanterns.Platform;

/// <summary>Shows where a scroll area stands, and moves it. It is there only while there is something to scroll.</summary>
public sealed class ScrollBar : TouchArea
{
    private float seenLength = -1;

    public ScrollBar() => TakesDrags = true;

    public ScrollArea? Area { get; set; }

    /// <summary>The groove, and what moves in it.</summary>
    public Sprite? Background { get; set; }

    public Sprite? Thumb { get; set; }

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
        if (seenLength != Area.ContentLength)
        {
            seenLength = Area.ContentLength;
            Thumb.Size = Thumb.Size with { Y = Math.Max(96, Size.Y * Area.VisibleLength / Area.ContentLength) };
        }
        float y = (Size.Y - Thumb.Size.Y) * (0.5f - Area.Value);
        if (Thumb.Node.Y != y)
        {
            Thumb.Node.Y = y;
        }
    }
}
