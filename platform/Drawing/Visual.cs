namespace Lanterns.Platform;

/// <summary>A component that shows something.</summary>
public abstract class Visual : Component
{
    /// <summary>Colours everything that it draws.</summary>
    public Color Color { get; set => Set(ref field, value); } = Color.White;

    /// <summary>There is nothing to paint now.</summary>
    protected bool IsEmpty { get; set => Set(ref field, value); }

    /// <summary>It is switched on, and not wholly transparent.</summary>
    internal bool IsShown => Enabled && Color.A > 0 && !IsEmpty;

    /// <summary>Grows whenever it comes into sight or goes: whoever has kept an earlier number knows that it has gone meanwhile.</summary>
    internal int Stay { get; set => Set(ref field, value); }

    /// <summary>
    /// Hands its quads over, in its object's own units. <see cref="Painter.Keep"/> spares it the work until something changes.
    /// </summary>
    protected internal abstract void Paint(Painter painter);

    /// <summary>It looks otherwise than before.</summary>
    protected void Changed()
    {
        if (Node != null)
        {
            Node.Changes++;
        }
    }

    /// <summary>For properties that can be seen.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            Changed();
        }
    }
}
