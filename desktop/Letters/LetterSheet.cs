using SkiaSharp;

namespace Lanterns.Desktop.Letters;

/// <summary>A large picture that letters are drawn into, side by side in rows, as they are needed.</summary>
internal sealed class LetterSheet : IDisposable
{
    public const long Bytes = Width * Height * sizeof(uint);

    private const int Width = 2048, Height = 1024;

    /// <summary>
    /// Free pixels around each letter, so that its neighbours don't show when it is drawn smaller or turned.
    /// </summary>
    private const int Gap = 1;

    private readonly uint[] pixels = GC.AllocateArray<uint>(Width * Height, pinned: true);
    private readonly SKSurface surface;
    private Texture2D? card;
    private int x = Gap, y = Gap, rowHeight;
    private int changedFrom = int.MaxValue, changedTo;

    public unsafe LetterSheet()
    {
        fixed (uint* start = pixels)
        {
            var info = new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            surface = SKSurface.Create(info, (nint)start, Width * sizeof(uint));
        }
        Texture = new("letters", Width, Height) { Handle = this };
    }

    public Texture Texture { get; }

    public SKCanvas Canvas => surface.Canvas;

    /// <summary>Finds a free place. False when the sheet is full.</summary>
    public bool TryTake(int width, int height, out int left, out int top)
    {
        if (x + width + Gap > Width)
        {
            (x, y, rowHeight) = (Gap, y + rowHeight + Gap, 0);
        }
        (left, top) = (x, y);
        if (y + height + Gap > Height || x + width + Gap > Width)
        {
            return false;
        }
        x += width + Gap;
        rowHeight = Math.Max(rowHeight, height);
        changedFrom = Math.Min(changedFrom, top);
        changedTo = Math.Max(changedTo, top + height);
        return true;
    }

    public Vector4 PieceOf(int left, int top, int width, int height) =>
        new((float)left / Width, (float)top / Height, (float)(left + width) / Width, (float)(top + height) / Height);

    /// <summary>The graphics card's copy, updated with the letters that are new since the last call.</summary>
    public Texture2D On(GraphicsDevice device)
    {
        card ??= new(device, Width, Height);
        if (changedFrom < changedTo)
        {
            surface.Flush();
            int rows = changedTo - changedFrom;
            card.SetData(0, new Xna.Rectangle(0, changedFrom, Width, rows), pixels, changedFrom * Width, rows * Width);
            (changedFrom, changedTo) = (int.MaxValue, 0);
        }
        return card;
    }

    public void Dispose()
    {
        surface.Dispose();
        card?.Dispose();
    }
}
