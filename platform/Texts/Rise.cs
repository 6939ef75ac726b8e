namespace Lanterns.Platform;

/// <summary>Which edge of its lines lies on a text's place.</summary>
public enum Rise
{
    Top,
    Middle,
    Bottom,
}
