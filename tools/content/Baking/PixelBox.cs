namespace Lanterns.Content;

internal static class PixelBox
{
    /// <summary>The smallest box around all pixels that are less transparent than the limit; empty when there are none.</summary>
    public static SKRectI Of(SKPixmap picture, byte limit)
    {
        uint faintest = ((uint)limit << 24) | 0xFFFFFF; // alpha lies in the highest byte
        ReadOnlySpan<uint> pixels = picture.GetPixelSpan<uint>();
        int left = picture.Width, top = picture.Height, right = 0, bottom = 0;
        for (int y = 0; y < picture.Height; y++)
        {
            ReadOnlySpan<uint> row = pixels.Slice(y * picture.Width, picture.Width);
            int first = row.IndexOfAnyExceptInRange(0u, faintest);
            if (first >= 0)
            {
                (left, right) = (Math.Min(left, first), Math.Max(right, row.LastIndexOfAnyExceptInRange(0u, faintest) + 1));
                (top, bottom) = (Math.Min(top, y), y + 1);
            }
        }
        return right == 0 ? SKRectI.Empty : new(left, top, right, bottom);
    }
}
