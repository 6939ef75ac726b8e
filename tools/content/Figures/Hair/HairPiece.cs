namespace Lanterns.Content.Figures;

/// <summary>A piece of hair behind the head. It swings around its root.</summary>
public sealed record HairPiece(Vector2 Root, Action Paint);
