namespace Lanterns.Platform;

/// <summary>One letter of a text that is laid out, or its rim or shadow. Lengths are pixels, y downwards.</summary>
internal struct Letter
{
    public Texture? Texture;
    public Vector4 Piece;

    /// <summary>Its upper left corner from the text's place.</summary>
    public Vector2 Place;
    public Vector2 Size;

    /// <summary>Null for the text's own colour.</summary>
    public Color? Color;

    /// <summary>The colour as the renderer takes it, for the text's colour of the last frame.</summary>
    public uint Packed;

    /// <summary>Which one of the text it is.</summary>
    public int Index;
}
