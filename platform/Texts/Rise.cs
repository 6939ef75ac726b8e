namespace Lanterns.Platform;

/// <summary>Which edge of a text's lines is at its object's place.</summary>
public enum Rise
{
    Top,
    Middle,
    Bottom,
}
