using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Lanterns.Desktop.Drawing;

/// <summary>
/// An unpacked picture, with copies of half and a quarter of its size for when it is drawn small. Can be made on any
/// thread.
/// </summary>
internal sealed class Pixels : IDisposable
{
    /// <summary>In even smaller ones, neighbours on a sheet of sprites would run into each other.</summary>
    public const int Copies = 2;

    private readonly SKBitmap[] levels = new SKBitmap[Copies + 1];

    /// <exception cref="InvalidDataException">The picture is damaged.</exception>
    public Pixels(byte[] png, int width, int height)
    {
        levels[0] = Png.Unpack(png, width, height);
        for (int i = 1; i < levels.Length; i++)
        {
            levels[i] = Halve(levels[i - 1]);
        }
    }

    /// <param name="strip">a buffer for at least one row: the library only takes arrays</param>
    public void CopyTo(Texture2D texture, uint[] strip)
    {
        for (int i = 0; i < Math.Min(levels.Length, texture.LevelCount); i++)
        {
            int width = levels[i].Width, height = levels[i].Height, rows = strip.Length / width;
            for (int y = 0; y < height; y += rows)
            {
                int pixels = Math.Min(rows, height - y) * width;
                Png.PixelsOf(levels[i]).Slice(y * width, pixels).CopyTo(strip);
                texture.SetData(i, new(0, y, width, pixels / width), strip, 0, pixels);
            }
        }
    }

    public void Dispose() => Array.ForEach(levels, static level => level.Dispose());

    /// <summary>Each pixel is the mean of four.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static SKBitmap Halve(SKBitmap whole)
    {
        int width = whole.Width, height = whole.Height;
        int halfWidth = Math.Max(1, width / 2), halfHeight = Math.Max(1, height / 2);
        int right = width > 1 ? 1 : 0, below = height > 1 ? width : 0;
        SKBitmap half = Png.NewBitmap(halfWidth, halfHeight);
        ReadOnlySpan<uint> pixels = Png.PixelsOf(whole);
        Span<uint> means = Png.PixelsOf(half);
        for (int y = 0; y < halfHeight; y++)
        {
            int from = y * 2 * width, to = y * halfWidth;
            for (int x = 0; x < halfWidth; x++, from += 2)
            {
                uint a = pixels[from], b = pixels[from + right], c = pixels[from + below], d = pixels[from + below + right];
                uint even = (a & 0xFF00FF) + (b & 0xFF00FF) + (c & 0xFF00FF) + (d & 0xFF00FF) + 0x20002;
                uint odd = (a >> 8 & 0xFF00FF) + (b >> 8 & 0xFF00FF) + (c >> 8 & 0xFF00FF) + (d >> 8 & 0xFF00FF) + 0x20002;
                means[to + x] = even >> 2 & 0xFF00FF | (odd >> 2 & 0xFF00FF) << 8;
            }
        }
        return half;
    }
}
