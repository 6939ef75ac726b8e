namespace Lanterns.Platform;

/// <summary>A component that shows something.</summary>
public abstract class Visual : Component
{
    /// <summary>Colours everything that it draws.</summary>
    public Color Color { get; set => Set(ref field, value); } = Color.White;

    /// <summary>To be set while there is nothing to paint.</summary>
    protected bool IsEmpty { get; set => Set(ref field, value); }

    /// <summary>It is switched on, and not wholly transparent.</summary>
    internal bool IsShown => Enabled && Color.A > 0 && !IsEmpty;

    /// <summary>
    /// Grows whenever it appears or disappears: another number than before means that it has been gone in between.
    /// </summary>
    internal int PresenceId { get; set => Set(ref field, value); }

    /// <summary>
    /// Gives its quads to the painter, in its object's own units. After <see cref="Painter.Keep"/> it is called again
    /// only when something changes.
    /// </summary>
    protected internal abstract void Paint(Painter painter);

    /// <summary>To be called when it looks different from before.</summary>
    protected void Changed()
    {
        if (Node != null)
        {
            Node.Changes++;
        }
    }

    /// <summary>For the setters of properties that change how it looks.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            Changed();
        }
    }
}
