using System.Buffers.Binary;

namespace Lanterns.Platform;

/// <summary>
/// A picture. Its size on the screen is independent of its pixels, so that sharper art isn't shown larger. The renderer
/// unpacks it when it is first drawn; a game without a window never does.
/// </summary>
public sealed class Texture
{
    /// <summary>No graphics card takes larger ones, and a small file could fill the memory with them.</summary>
    private const int LongestSide = 8192, MostPixels = 1 << 25;

    /// <param name="png">a packed picture</param>
    /// <param name="scale">pixels a unit</param>
    /// <exception cref="InvalidDataException">It isn't a PNG picture, or it is too large.</exception>
    public Texture(string name, byte[] png, float scale = 1)
    {
        Name = name;
        Png = png;
        Scale = scale;
        if (png.Length < 24 || BinaryPrimitives.ReadUInt32BigEndian(png) != 0x89504E47)
        {
            throw new InvalidDataException($"{name} is no PNG picture.");
        }
        PixelWidth = BinaryPrimitives.ReadInt32BigEndian(png.AsSpan(16));
        PixelHeight = BinaryPrimitives.ReadInt32BigEndian(png.AsSpan(20));
        if (PixelWidth is <= 0 or > LongestSide || PixelHeight is <= 0 or > LongestSide || PixelWidth * PixelHeight > MostPixels)
        {
            throw new InvalidDataException($"{name} can't be shown: it says that it has {PixelWidth} x {PixelHeight} pixels.");
        }
    }

    /// <summary>A picture that the program fills itself, such as a rendered text or letters.</summary>
    public Texture(string name, int pixelWidth, int pixelHeight, float scale = 1) =>
        (Name, PixelWidth, PixelHeight, Scale) = (name, pixelWidth, pixelHeight, scale);

    public string Name { get; }

    public byte[]? Png { get; }

    public float Scale { get; }

    public int PixelWidth { get; }

    public int PixelHeight { get; }

    /// <summary>In units.</summary>
    public float Width => PixelWidth / Scale;

    public float Height => PixelHeight / Scale;

    /// <summary>The picture repeats beyond its edges.</summary>
    public bool Wraps { get; set; }

    /// <summary>
    /// The collection whose pictures were cut from it. This reference keeps it alive as long as one of them is shown;
    /// otherwise the next screen would read it again, together with the texture.
    /// </summary>
    internal SpriteCollection? CutBy { get; set; }

    /// <summary>Set for a character's picture, which blinks and breathes wherever it is shown.</summary>
    public Portrait? Portrait { get; internal set; }

    /// <summary>Belongs to the renderer.</summary>
    public object? Handle { get; set; }

    /// <summary>The renderer had unpacked it, but nobody looked at it for a while.</summary>
    public bool WasDropped { get; set; }
}
