namespace Lanterns.Desktop.Drawing;

/// <summary>Fills a texture with its picture and with copies of half the size each, which the card takes where it draws it small.</summary>
internal static class SmallerCopies
{
    public static void Fill(Texture2D texture, uint[] pixels)
    {
        int width = texture.Width, height = texture.Height;
        for (int level = 0; level < texture.LevelCount; level++)
        {
            texture.SetData(level, null, pixels, 0, width * height);
            Halve(pixels, width, height);
            width = Math.Max(1, width / 2);
            height = Math.Max(1, height / 2);
        }
    }

    /// <summary>In place: each pixel is written after the four that it is made of were read.</summary>
    private static void Halve(uint[] pixels, int width, int height)
    {
        int halfWidth = Math.Max(1, width / 2), halfHeight = Math.Max(1, height / 2);
        int right = width > 1 ? 1 : 0, below = height > 1 ? width : 0;
        for (int y = 0; y < halfHeight; y++)
        {
            int from = y * 2 * width, to = y * halfWidth;
            for (int x = 0; x < halfWidth; x++, from += 2)
            {
                uint a = pixels[from], b = pixels[from + right], c = pixels[from + below], d = pixels[from + below + right];
                uint even = (a & 0xFF00FF) + (b & 0xFF00FF) + (c & 0xFF00FF) + (d & 0xFF00FF) + 0x20002;
                uint odd = (a >> 8 & 0xFF00FF) + (b >> 8 & 0xFF00FF) + (c >> 8 & 0xFF00FF) + (d >> 8 & 0xFF00FF) + 0x20002;
                pixels[to + x] = even >> 2 & 0xFF00FF | (odd >> 2 & 0xFF00FF) << 8;
            }
        }
    }
}
