using System.Runtime.CompilerServices;

namespace Lanterns.Desktop.Drawing;

/// <summary>
/// An unpacked picture with copies of half and a quarter of its size, which the card takes where it draws it small. Made on
/// any thread.
/// </summary>
internal sealed class Pixels
{
    /// <summary>Still smaller ones would mix neighbours on a sheet of sprites.</summary>
    public const int Copies = 2;

    private readonly (int Width, int Height, uint[] Pixels)[] levels = new (int, int, uint[])[Copies + 1];

    /// <exception cref="InvalidDataException">The picture is damaged.</exception>
    public Pixels(byte[] png, int width, int height)
    {
        uint[] pixels = Png.Unpack(png, width, height);
        levels[0] = (width, height, pixels);
        for (int i = 1; i < levels.Length; i++)
        {
            pixels = Halve(pixels, width, height);
            (width, height) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
            levels[i] = (width, height, pixels);
        }
    }

    public void CopyTo(Texture2D texture)
    {
        for (int i = 0; i < Math.Min(levels.Length, texture.LevelCount); i++)
        {
            texture.SetData(i, null, levels[i].Pixels, 0, levels[i].Width * levels[i].Height);
        }
    }

    /// <summary>Each pixel is the mean of four.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static uint[] Halve(uint[] pixels, int width, int height)
    {
        int halfWidth = Math.Max(1, width / 2), halfHeight = Math.Max(1, height / 2);
        int right = width > 1 ? 1 : 0, below = height > 1 ? width : 0;
        uint[] half = GC.AllocateUninitializedArray<uint>(halfWidth * halfHeight);
        for (int y = 0; y < halfHeight; y++)
        {
            int from = y * 2 * width, to = y * halfWidth;
            for (int x = 0; x < halfWidth; x++, from += 2)
            {
                uint a = pixels[from], b = pixels[from + right], c = pixels[from + below], d = pixels[from + below + right];
                uint even = (a & 0xFF00FF) + (b & 0xFF00FF) + (c & 0xFF00FF) + (d & 0xFF00FF) + 0x20002;
                uint odd = (a >> 8 & 0xFF00FF) + (b >> 8 & 0xFF00FF) + (c >> 8 & 0xFF00FF) + (d >> 8 & 0xFF00FF) + 0x20002;
                half[to + x] = even >> 2 & 0xFF00FF | (odd >> 2 & 0xFF00FF) << 8;
            }
        }
        return half;
    }
}
