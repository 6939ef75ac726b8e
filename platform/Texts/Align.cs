namespace Lanterns.Platform;

/// <summary>Which end of its lines lies on a text's place.</summary>
public enum Align
{
    Left,
    Center,
    Right,
}
