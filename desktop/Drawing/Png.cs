using System.Runtime.InteropServices;
using SkiaSharp;

namespace Lanterns.Desktop.Drawing;

/// <summary>Packs and unpacks pictures. Unpacked colours are multiplied with their alpha.</summary>
internal static class Png
{
    /// <exception cref="InvalidDataException">The picture is damaged.</exception>
    public static uint[] Unpack(byte[] png, int width, int height)
    {
        using SKData data = SKData.CreateCopy(png);
        using SKCodec codec = SKCodec.Create(data) ?? throw new InvalidDataException("The picture can't be read.");
        var pixels = GC.AllocateUninitializedArray<uint>(width * height);
        GCHandle handle = GCHandle.Alloc(pixels, GCHandleType.Pinned);
        SKCodecResult result = codec.GetPixels(new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), handle.AddrOfPinnedObject());
        handle.Free();
        return result == SKCodecResult.Success ? pixels : throw new InvalidDataException($"The picture is damaged ({result}).");
    }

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
