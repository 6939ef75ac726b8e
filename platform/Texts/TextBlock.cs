using System.Text;

namespace Lanterns.Platform;

/// <summary>The letters of a text with their places, ready to be painted frame after frame.</summary>
internal sealed partial class TextBlock
{
    /// <summary>
    /// Where the fonts' base line is, in heights of a letter: below the top of a line, and below its middle.
    /// </summary>
    private const float Ascent = 0.88f, MiddleRise = 0.37f;

    private const float SmallestShrink = 0.8f;

    private Letter[] letters = [];
    private int count;
    private float pixelsPerUnit;

    /// <summary>The size at which it was last painted, and the one for which its letters should be drawn.</summary>
    private float asked, wanted;

    /// <summary>The shadow's letters come first, then the rim's, then the text itself.</summary>
    private int firstOfRim, firstOfText;
    private (Color Ink, Color Rim, Color Shadow) packedFor = (new(-1, 0, 0), default, default);
    private int fontsVersion;
    private string language = "";

    public Vector2 Extent { get; private set; }

    public int Lines { get; private set; }

    /// <summary>It is no longer growing or shrinking, and its letters were drawn for its size.</summary>
    public bool IsSettled { get; private set; }

    /// <summary>
    /// Whether it has to be laid out again. While it grows or shrinks, the old letters are scaled; once it stands
    /// still, it gets letters of its new size. A new text may be popping up from nothing, so it begins with the size
    /// that it most likely ends with.
    /// </summary>
    /// <param name="isDeep">
    /// its size depends on its distance, and can be any. Such letters are only drawn in four sizes from one doubling to
    /// the next, or each number in a fight would need its own
    /// </param>
    public bool IsStale(Game game, float pixelsPerUnit, bool isDeep = false)
    {
        IsSettled = pixelsPerUnit == asked;
        wanted = wanted == 0 ? game.Screen.Scale
            : pixelsPerUnit != asked ? wanted
            : isDeep ? MathF.Pow(2, MathF.Ceiling(MathF.Log2(pixelsPerUnit) * 4) / 4)
            : pixelsPerUnit;
        asked = pixelsPerUnit;
        return fontsVersion != game.Fonts.Version || MathF.Abs(this.pixelsPerUnit - wanted) > 1e-4f;
    }

    /// <summary>How many pixels long a text is in one line.</summary>
    public static float WidthOf(Game game, string text, in TextLook look, string language, float pixelsPerUnit)
    {
        Draft draft = Game.Own<Draft>();
        draft.Read(text);
        return Measure(game, draft, look, look.Size * pixelsPerUnit, float.MaxValue, StyleOf(look, pixelsPerUnit, language, 0));
    }

    /// <summary>A text with a line break wherever a line is full.</summary>
    public static string Break(Game game, string text, in TextLook look, string language, float pixelsPerUnit, float width)
    {
        _ = WidthOf(game, text, look, language, pixelsPerUnit);
        Draft draft = Game.Own<Draft>();
        LineBreaker.BreakAt(draft.Text, draft.Advances, width, draft.Ends);
        IEnumerable<string> lines = draft.Ends.Select((end, line) => string.Concat(draft.Text[(line == 0 ? 0 : draft.Ends[line - 1])..end]).TrimEnd('\n'));
        return ColorTags.Hide(string.Join('\n', lines));
    }

    public void Lay(Game game, ReadOnlySpan<char> text, in TextLook look, string language)
    {
        pixelsPerUnit = wanted;
        this.language = language;
        fontsVersion = game.Fonts.Version;
        packedFor.Ink = new(-1, 0, 0);
        count = 0;
        Draft draft = Game.Own<Draft>();
        draft.Read(text);
        LetterStyle style = StyleOf(look, pixelsPerUnit, language, 0);
        float size = look.Size * pixelsPerUnit, room = look.Width > 0 ? look.Width * pixelsPerUnit : float.MaxValue;
        float widest = Measure(game, draft, look, size, float.MaxValue, style);
        if (widest > room)
        {
            size = look.Wraps ? size : MathF.Floor(MathF.Round(size) * Math.Max(look.OneLine ? 0 : SmallestShrink, room / widest));
            widest = Measure(game, draft, look, size, room + 0.5f, style);
        }
        Lines = draft.Ends.Count;
        float step = MathF.Round(size * look.LineSpacing);
        Extent = new Vector2(widest, (Lines - 1) * step + size) / pixelsPerUnit;
        float top = look.Rise switch
        {
            Rise.Top => size * Ascent,
            Rise.Bottom => -(Lines - 1) * step - size * (1 - Ascent),
            _ => size * MiddleRise - (Lines - 1) * step / 2,
        };
        if (look.Shadow != default)
        {
            Vector2 fall = look.Shadow * new Vector2(pixelsPerUnit, -pixelsPerUnit);
            Add(game, draft, look, size, top, step, look.Outline, fall, isBehind: true);
        }
        firstOfRim = count;
        if (look.Outline > 0)
        {
            Add(game, draft, look, size, top, step, look.Outline, default, isBehind: true);
        }
        firstOfText = count;
        Add(game, draft, look, size, top, step, 0, default, isBehind: false);
    }

    private static LetterStyle StyleOf(in TextLook look, float pixelsPerUnit, string language, float rim)
    {
        // Large bold letters get a thin round stroke in their own colour, which makes a plain font look friendly.
        float friendly = look.Bold && !look.Serif && look.Size >= 40 ? look.Size * 0.0175f : 0;
        // In quarters of a pixel. The friendly stroke is rounded down, or small Chinese characters would fill up.
        float outline = (MathF.Round(rim * pixelsPerUnit * 4) + MathF.Floor(friendly * pixelsPerUnit * 4)) / 4;
        return new(look.Bold, look.Serif, outline, language);
    }

    private static float Measure(Game game, Draft draft, in TextLook look, float size, float width, LetterStyle style)
    {
        float pixels = MathF.Max(1, MathF.Round(size));
        draft.Advances.Clear();
        foreach (Rune rune in draft.Text)
        {
            draft.Advances.Add(rune.Value < ' ' ? 0 : game.Fonts.Letter(rune.Value, pixels, style).Advance);
        }
        LineBreaker.Break(draft.Text, draft.Advances, width, draft.Ends, game.Texts.Names, look.Align == Align.Center);
        float widest = 0;
        for (int line = 0, start = 0; line < draft.Ends.Count; start = draft.Ends[line++])
        {
            widest = Math.Max(widest, draft.WidthOf(start, draft.Ends[line]));
        }
        return widest;
    }

    private void Add(
        Game game, Draft draft, in TextLook look, float size, float top, float step, float rim, Vector2 moved,
        bool isBehind)
    {
        LetterStyle style = StyleOf(look, pixelsPerUnit, language, rim);
        float pixels = MathF.Max(1, MathF.Round(size));
        for (int line = 0, start = 0; line < draft.Ends.Count; start = draft.Ends[line++])
        {
            float width = draft.WidthOf(start, draft.Ends[line]);
            float x = look.Align switch { Align.Left => 0, Align.Right => -width, _ => -width / 2 };
            var pen = new Vector2(MathF.Round(x), MathF.Round(top + line * step)) + moved;
            for (int i = start; i < draft.Ends[line]; i++)
            {
                if (draft.Text[i].Value >= ' ')
                {
                    Glyph glyph = game.Fonts.Letter(draft.Text[i].Value, pixels, style);
                    if (!glyph.IsPainted || !isBehind)
                    {
                        Add(glyph, pen, glyph.IsPainted ? Color.White : draft.Colors[i], i);
                    }
                    pen.X += draft.Advances[i];
                }
            }
        }
    }

    private void Add(Glyph glyph, Vector2 pen, Color? color, int index)
    {
        if (glyph.Texture == null)
        {
            return;
        }
        if (count == letters.Length)
        {
            Array.Resize(ref letters, Math.Max(16, count * 2));
        }
        letters[count++] = new()
        {
            Texture = glyph.Texture,
            Piece = glyph.Piece,
            Place = new Vector2(MathF.Round(pen.X), pen.Y) + glyph.Offset,
            Size = glyph.Size,
            Color = color,
            Index = index,
        };
    }

    /// <summary>The lists that are needed while a text is laid out, shared by all texts of a game.</summary>
    private sealed class Draft
    {
        public List<Rune> Text { get; } = [];

        public List<Color?> Colors { get; } = [];

        public List<float> Advances { get; } = [];

        public List<int> Ends { get; } = [];

        public void Read(ReadOnlySpan<char> text) => ColorTags.Read(text, Text, Colors);

        /// <summary>Without the spaces at the end.</summary>
        public float WidthOf(int start, int end)
        {
            while (end > start && Rune.IsWhiteSpace(Text[end - 1]))
            {
                end--;
            }
            float width = 0;
            for (int i = start; i < end; i++)
            {
                width += Advances[i];
            }
            return width;
        }
    }
}
