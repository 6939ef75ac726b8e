using System.Runtime.InteropServices;

namespace Lanterns.Content.Figures;

/// <summary>How much room something takes: it is painted once, and its pixels are looked at.</summary>
public static class Extent
{
    private const int Pixels = 260, GroundRow = 230;
    private const float Scale = .15f;

    /// <summary>Limits: glows and soft shadows don't count as solid, but can be seen.</summary>
    public const byte Solid = 150, Seen = 8;

    /// <param name="paint">paints with the given ink, standing on 0,0</param>
    public static SKRect Of(Action<Ink> paint, byte limit = Solid)
    {
        using var bitmap = new SKBitmap(Pixels, Pixels, SKColorType.Bgra8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.Translate(Pixels / 2f, GroundRow);
            canvas.Scale(Scale);
            paint(new Ink(canvas));
        }
        SKRectI box = Of(bitmap, limit);
        const float middle = Pixels / 2f;
        return new(
            (box.Left - middle) / Scale, (box.Top - GroundRow) / Scale, (box.Right - middle) / Scale,
            (box.Bottom - GroundRow) / Scale);
    }

    /// <summary>The box of all pixels that are less transparent than the limit; empty when there are none.</summary>
    public static SKRectI Of(SKBitmap bitmap, byte limit)
    {
        ReadOnlySpan<uint> pixels = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        int left = bitmap.Width, right = 0, top = bitmap.Height, bottom = 0;
        for (int y = 0; y < bitmap.Height; y++)
        {
            ReadOnlySpan<uint> row = pixels.Slice(y * bitmap.Width, bitmap.Width);
            int first = row.IndexOfAnyExcept(0u), last = row.LastIndexOfAnyExcept(0u);
            while (first >= 0 && first <= last && Alpha(row[first]) <= limit)
            {
                first++;
            }
            while (last > first && Alpha(row[last]) <= limit)
            {
                last--;
            }
            if (first >= 0 && first <= last)
            {
                (left, right) = (Math.Min(left, first), Math.Max(right, last + 1));
                (top, bottom) = (Math.Min(top, y), y + 1);
            }
        }
        return right == 0 ? SKRectI.Empty : new(left, top, right, bottom);
    }

    private static byte Alpha(uint pixel) => (byte)(pixel >> 24);
}
