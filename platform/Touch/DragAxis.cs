namespace Lanterns.Platform;

/// <summary>The directions in which something can be dragged.</summary>
public enum DragAxis
{
    Nowhere,
    X,
    Y,
    Anywhere,
}
