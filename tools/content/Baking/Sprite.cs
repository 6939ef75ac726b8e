namespace Lanterns.Content;

/// <summary>One picture of a collection. All lengths are pixels; borders and margins are left, top, right, bottom.</summary>
/// <param name="Border">what stays unstretched when the sprite is sliced, measured from the picture's edges</param>
/// <param name="Margin">the part outside the sprite's own area, such as its shadow</param>
public sealed record Sprite(string Name, SKImage Picture, int[]? Border = null, int[]? Margin = null);
