namespace Lanterns.Content.Figures;

/// <summary>The difference between two pictures of the same figure, as a small picture to lay over the first.</summary>
/// <param name="Place">left, top, right and bottom as shares of the whole picture</param>
public sealed record Patch(SKImage Picture, float[] Place)
{
    /// <summary>Pixels added around what differs, to hide the edge.</summary>
    private const int Edge = 2;

    /// <returns>null when they are equal</returns>
    public static Patch? Between(SKImage usual, SKImage other)
    {
        using SKPixmap before = usual.PeekPixels(), after = other.PeekPixels();
        ReadOnlySpan<uint> from = before.GetPixelSpan<uint>(), to = after.GetPixelSpan<uint>();
        int wide = usual.Width, high = usual.Height;
        var pixels = new uint[from.Length];
        for (int at = 0; at < from.Length; at++)
        {
            if (from[at] == to[at])
            {
                continue;
            }
            for (int y = Math.Max(0, at / wide - Edge); y <= Math.Min(high - 1, at / wide + Edge); y++)
            {
                int first = y * wide + Math.Max(0, at % wide - Edge), last = y * wide + Math.Min(wide - 1, at % wide + Edge);
                to[first..(last + 1)].CopyTo(pixels.AsSpan(first));
            }
        }
        using var whole = SKImage.FromPixelCopy(before.Info, System.Runtime.InteropServices.MemoryMarshal.AsBytes(pixels.AsSpan()));
        using SKPixmap changed = whole.PeekPixels();
        SKRectI box = PixelBox.Of(changed, 1);
        return box.IsEmpty ? null : new(whole.Subset(box),
            [Share(box.Left, wide), Share(box.Top, high), Share(box.Right, wide), Share(box.Bottom, high)]);
    }

    private static float Share(int part, int whole) => MathF.Round((float)part / whole, 5);
}
