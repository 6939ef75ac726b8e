namespace Lanterns.Platform;

/// <summary>Where something may be moved.</summary>
public enum Way
{
    Nowhere,
    X,
    Y,
    Anywhere,
}
