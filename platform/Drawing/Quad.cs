namespace Lanterns.Platform;

/// <summary>
/// Four corners on the screen with a piece of a picture. The renderer draws nothing else. The corners are in pixels,
/// clockwise from the upper left one.
/// </summary>
public struct Quad
{
    /// <summary>Null for a plain colour.</summary>
    public Texture? Texture;
    public Vector2 A, B, C, D;

    /// <summary>The piece of the picture: left, top, right, bottom, each from 0 to 1.</summary>
    public Vector4 Piece;

    /// <summary>
    /// The colours of the upper and of the lower corners: red in the lowest byte, then green, blue and alpha.
    /// </summary>
    public uint Top, Bottom;

    /// <summary>Adds its light to what lies behind it instead of covering it.</summary>
    public bool Glows;

    /// <summary>Nothing is drawn outside this part of the window; see <see cref="DrawList.Clips"/>.</summary>
    public int Clip;
}
