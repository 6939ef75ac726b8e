namespace Lanterns.Platform;

/// <summary>
/// Four corners on the screen with a piece of a picture: all that the renderer knows. Corners go round from the upper left;
/// they are pixels from the window's upper left corner.
/// </summary>
public struct Quad
{
    /// <summary>Null draws plain colour.</summary>
    public Texture? Texture;
    public Vector2 A, B, C, D;

    /// <summary>The piece of the picture: left, top, right, bottom, each from 0 to 1.</summary>
    public Vector4 Piece;

    /// <summary>Red, green, blue and alpha of the upper and of the lower corners, a byte each, red in the lowest.</summary>
    public uint Top, Bottom;

    /// <summary>Adds its light to what lies behind it instead of covering it.</summary>
    public bool Glows;

    /// <summary>Nothing is drawn outside this part of the window; see <see cref="DrawList.Clips"/>.</summary>
    public int Clip;
}
