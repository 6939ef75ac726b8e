namespace Lanterns.Platform;

/// <summary>One letter of a text with its place, or its rim or shadow. Lengths are pixels, y downwards.</summary>
internal struct Letter
{
    public Texture? Texture;
    public Vector4 Piece;

    /// <summary>Its upper left corner, relative to the text's place.</summary>
    public Vector2 Place;
    public Vector2 Size;

    /// <summary>Null for the text's own colour.</summary>
    public Color? Color;

    /// <summary>The colour as the renderer takes it, computed for the text's last colour.</summary>
    public uint Packed;

    /// <summary>Its number in the text.</summary>
    public int Index;
}
