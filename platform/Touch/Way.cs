namespace Lanterns.Platform;

/// <summary>The directions in which something can be dragged.</summary>
public enum Way
{
    Nowhere,
    X,
    Y,
    Anywhere,
}
