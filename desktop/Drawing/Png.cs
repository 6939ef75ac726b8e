using System.Runtime.InteropServices;
using SkiaSharp;

namespace Lanterns.Desktop.Drawing;

/// <summary>Packs and unpacks pictures. Unpacked colours are premultiplied.</summary>
internal static class Png
{
    /// <exception cref="InvalidDataException">The picture is damaged.</exception>
    public static SKBitmap Unpack(byte[] png, int width, int height)
    {
        using SKData data = SKData.CreateCopy(png);
        using SKCodec codec = SKCodec.Create(data) ?? throw new InvalidDataException("The picture can't be read.");
        SKBitmap pixels = NewBitmap(width, height);
        SKCodecResult result = codec.GetPixels(pixels.Info, pixels.GetPixels());
        return result == SKCodecResult.Success ? pixels : throw new InvalidDataException($"The picture is damaged ({result}).");
    }

    /// <summary>
    /// Memory for an unpacked picture. Not the garbage collector's, which would keep that of a hundred pictures that
    /// were copied to the card long ago.
    /// </summary>
    public static SKBitmap NewBitmap(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);

    public static Span<uint> PixelsOf(SKBitmap picture) => MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());

    public static byte[] Pack(Texture2D texture)
    {
        var pixels = new uint[texture.Width * texture.Height];
        texture.GetData(pixels);
        GCHandle handle = GCHandle.Alloc(pixels, GCHandleType.Pinned);
        try
        {
            var info = new SKImageInfo(texture.Width, texture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var pixmap = new SKPixmap(info, handle.AddrOfPinnedObject());
            using SKData png = pixmap.Encode(SKEncodedImageFormat.Png, 100) ?? throw new IOException("The picture can't be packed.");
            return png.ToArray();
        }
        finally
        {
            handle.Free();
        }
    }
}
