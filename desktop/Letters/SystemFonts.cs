using SkiaSharp;

namespace Lanterns.Desktop.Letters;

/// <summary>Draws letters with the machine's fonts, each only once in each size and style.</summary>
public sealed class SystemFonts : IFonts, IDisposable
{
    private const int MostSheets = 4;

    private readonly Typefaces typefaces = new();
    private readonly Dictionary<(int CodePoint, float Pixels, LetterStyle Style), Glyph> letters = [];
    private readonly List<LetterSheet> sheets = [];
    private readonly SKPaint paint = new() { Color = SKColors.White, IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    public int Version { get; private set; }

    /// <summary>How many bytes the sheets take up. Grows up to a limit.</summary>
    public long Held => sheets.Count * LetterSheet.Bytes;

    public Glyph Letter(int codePoint, float pixels, LetterStyle style)
    {
        if (!letters.TryGetValue((codePoint, pixels, style), out Glyph? glyph))
        {
            glyph = Draw(codePoint, pixels, style);
            letters.Add((codePoint, pixels, style), glyph);
        }
        return glyph;
    }

    public void Dispose()
    {
        sheets.ForEach(static sheet => sheet.Dispose());
        typefaces.Dispose();
        paint.Dispose();
    }

    private Glyph Draw(int codePoint, float pixels, LetterStyle style)
    {
        if (OnlyChangesNeighbour(codePoint))
        {
            return Blank(0);
        }
        using var font = new SKFont(typefaces.For(codePoint, style), pixels)
        {
            Edging = SKFontEdging.Antialias,
            Hinting = SKFontHinting.None,
            LinearMetrics = true,
            Subpixel = true,
        };
        ushort number = font.GetGlyph(codePoint);
        float advance = font.GetGlyphWidths([number], out SKRect[] boxes)[0];
        using SKPath? path = font.GetGlyphPath(number);
        // An emoji is a picture, not a shape.
        bool isPainted = path is null or { IsEmpty: true };
        SKRect bounds = isPainted ? boxes[0] : path!.TightBounds;
        if (bounds.IsEmpty)
        {
            return Blank(advance);
        }
        float rim = isPainted ? 0 : style.Outline;
        // One pixel more on each side holds the soft edge.
        int left = (int)MathF.Floor(bounds.Left - rim) - 1, top = (int)MathF.Floor(bounds.Top - rim) - 1;
        int width = (int)MathF.Ceiling(bounds.Right + rim) + 1 - left;
        int height = (int)MathF.Ceiling(bounds.Bottom + rim) + 1 - top;
        if (!TryTake(width, height, out LetterSheet sheet, out int x, out int y))
        {
            return Blank(advance);
        }
        paint.Style = rim > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        paint.StrokeWidth = rim * 2;
        sheet.Canvas.Save();
        sheet.Canvas.Translate(x - left, y - top);
        if (isPainted)
        {
            sheet.Canvas.DrawText(char.ConvertFromUtf32(codePoint), 0, 0, SKTextAlign.Left, font, paint);
        }
        else
        {
            sheet.Canvas.DrawPath(path, paint);
        }
        sheet.Canvas.Restore();
        return new(sheet.Texture, sheet.PieceOf(x, y, width, height), new(left, top), new(width, height), advance, isPainted);
    }

    private static Glyph Blank(float advance) => new(null, default, default, default, advance);

    /// <summary>Joins emoji, or changes the one before it: its style or its skin colour.</summary>
    private static bool OnlyChangesNeighbour(int codePoint) =>
        codePoint is 0x200D or (>= 0xFE00 and <= 0xFE0F) or (>= 0x1F3FB and <= 0x1F3FF);

    private bool TryTake(int width, int height, out LetterSheet sheet, out int x, out int y)
    {
        if (sheets.Count > 0 && sheets[^1].TryTake(width, height, out x, out y))
        {
            sheet = sheets[^1];
            return true;
        }
        if (sheets.Count == MostSheets)
        {
            // Letters that are still on the screen will be asked for again, and drawn onto new sheets. The old sheets
            // aren't disposed of, as the current frame may still use them.
            sheets.Clear();
            letters.Clear();
            Version++;
        }
        sheet = new();
        sheets.Add(sheet);
        return sheet.TryTake(width, height, out x, out y);
    }
}
