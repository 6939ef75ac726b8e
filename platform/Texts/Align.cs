namespace Lanterns.Platform;

/// <summary>Which end of a text's lines is at its object's place.</summary>
public enum Align
{
    Left,
    Center,
    Right,
}
