namespace Lanterns.Platform;

/// <summary>A component that shows something.</summary>
public abstract class Visual : Component
{
    /// <summary>Colours everything that it draws.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>It is switched on, and not wholly transparent.</summary>
    internal bool IsShown => Enabled && Color.A > 0;

    /// <summary>Grows whenever it comes into sight or goes: who remembers an earlier number remembers somebody who has gone.</summary>
    internal int Stay { get; set; }

    /// <summary>Hands its quads over, in its object's own units.</summary>
    protected internal abstract void Paint(Painter painter);
}
