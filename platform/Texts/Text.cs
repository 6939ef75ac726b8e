using System.Runtime.CompilerServices;

namespace Lanterns.Platform;

/// <summary>
/// Writes words, with <c>&lt;color=#RRGGBBAA&gt;colours&lt;/color&gt;</c> and line breaks. Letters are drawn for the
/// size in pixels that they take up, so they are sharp in every window. They are only laid out again when something has
/// changed.
/// </summary>
public sealed class Text : Visual
{
    private TextBlock block = new();
    private TextLook look = new();

    /// <summary>Null while <see cref="letters"/> holds the words instead.</summary>
    private string? words = "";
    private char[] letters = [];
    private int count;
    private int id;
    private Label? label;
    private int seenTexts = -1;
    private bool isStale = true;

    /// <summary>The words as they were set, with their colour tags.</summary>
    public string Words
    {
        get
        {
            LookUp();
            return words ??= new(letters, 0, count);
        }

        set
        {
            if (id != 0 || label != null || !Current.SequenceEqual(value))
            {
                words = value ?? "";
                id = 0;
                label = null;
                Renew();
            }
        }
    }

    /// <summary>Its number in the game's table of texts; 0 for none.</summary>
    public int Id
    {
        get => id;
        set
        {
            (id, seenTexts) = (value, -1);
            Changed();
        }
    }

    public Label? Label
    {
        get => label;
        set
        {
            (label, seenTexts) = (value, -1);
            if (value == null)
            {
                words = "";
            }
            Renew();
        }
    }

    /// <summary>Shown instead of the words while the layout is looked at alone.</summary>
    public string? Sample { get; set; }

    /// <summary>
    /// How many of its letters are visible: for words that appear one by one. The others keep their places.
    /// </summary>
    public int Shown { get; set => Set(ref field, value); } = int.MaxValue;

    /// <summary>The height of its letters.</summary>
    public float Size { get => look.Size; set => Lay(ref look.Size, value); }

    public bool Bold { get => look.Bold; set => Lay(ref look.Bold, value); }

    /// <summary>For titles and stories.</summary>
    public bool Serif { get => look.Serif; set => Lay(ref look.Serif, value); }

    public Align Align { get => look.Align; set => Lay(ref look.Align, value); }

    /// <summary>Which edge of the lines is at the object's place.</summary>
    public Rise Rise { get => look.Rise; set => Lay(ref look.Rise, value); }

    /// <summary>The distance from line to line, in heights of a letter.</summary>
    public float LineSpacing { get => look.LineSpacing; set => Lay(ref look.LineSpacing, value); }

    /// <summary>The room for a line. Longer words shrink to four fifths at most, and then wrap. 0: no limit.</summary>
    public float Width
    {
        get => look.Wraps ? 0 : look.Width;
        set
        {
            (look.Width, look.Wraps) = (value, false);
            Renew();
        }
    }

    /// <summary>
    /// Shrinks words that are longer than the width until they fit, instead of wrapping them: for names, which have no
    /// room for a second line.
    /// </summary>
    public bool OneLine { get => look.OneLine; set => Lay(ref look.OneLine, value); }

    /// <summary>The room for a line. Longer words wrap without shrinking: for whole sentences.</summary>
    public float Wrap
    {
        get => look.Wraps ? look.Width : 0;
        set
        {
            (look.Width, look.Wraps) = (value, true);
            Renew();
        }
    }

    /// <summary>The thickness of the rim around the letters.</summary>
    public float Outline { get => look.Outline; set => Lay(ref look.Outline, value); }

    public Color OutlineColor { get => look.OutlineColor; set => Set(ref look.OutlineColor, value); }

    /// <summary>Where its shadow falls.</summary>
    public Vector2 Shadow { get => look.Shadow; set => Lay(ref look.Shadow, value); }

    public Color ShadowColor { get => look.ShadowColor; set => Set(ref look.ShadowColor, value); }

    /// <summary>The width and height that the lines take up, in units.</summary>
    public Vector2 Extent
    {
        get
        {
            Refresh(Game.Screen.Scale);
            return block.Extent;
        }
    }

    /// <summary>How many lines it has.</summary>
    public int Lines
    {
        get
        {
            Refresh(Game.Screen.Scale);
            return block.Lines;
        }
    }

    private ReadOnlySpan<char> Current => words != null ? words : letters.AsSpan(0, count);

    /// <summary>For words that change all the time: allocates no string. <c>text.Write($"x{count:#,0}")</c></summary>
    public void Write(ref DefaultInterpolatedStringHandler words)
    {
        ReadOnlySpan<char> now = words.Text;
        if (id != 0 || label != null || !Current.SequenceEqual(now))
        {
            if (letters.Length < now.Length)
            {
                letters = new char[Math.Max(16, now.Length * 2)];
            }
            now.CopyTo(letters);
            (this.words, count, id, label) = (null, now.Length, 0, null);
            Renew();
        }
        words.Clear();
    }

    /// <summary>How long some words would be in one line.</summary>
    public float WidthOf(string words)
    {
        float scale = Game.Screen.Scale;
        return TextBlock.WidthOf(Game, words, look, Game.Texts.Language, scale) / scale;
    }

    /// <summary>Some words with a line break wherever a line of this width is full: for a text that is still being written.</summary>
    public string Break(string words, float width)
    {
        float scale = Game.Screen.Scale;
        return TextBlock.Break(Game, words, look, Game.Texts.Language, scale, width * scale);
    }

    protected internal override void OnCopied()
    {
        block = new();
        isStale = true;
    }

    protected internal override void Paint(Painter painter)
    {
        // A label is painted by the sprite that shows it.
        if (label == null || Get<Sprite>()?.Picture?.Label == null)
        {
            PaintFor(painter, Color.White);
        }
        else
        {
            painter.Keep();
        }
    }

    internal void PaintFor(Painter painter, Color tint)
    {
        Refresh(painter.PixelsPerUnit, painter.IsDeep);
        block.Paint(painter, Color * tint, look, Shown);
        if (block.IsSettled)
        {
            painter.Keep();
        }
    }

    private void Refresh(float pixelsPerUnit, bool isDeep = false)
    {
        LookUp();
        Game game = Game;
        if (block.IsStale(game, pixelsPerUnit, isDeep) | isStale)
        {
            ReadOnlySpan<char> shown = Current;
            shown = shown.IsEmpty && Sample != null && game.Texts.ShowsSamples ? Sample : shown;
            block.Lay(game, shown, look, label?.Language ?? game.Texts.Language);
            isStale = false;
        }
    }

    private void LookUp()
    {
        if (id == 0 && label == null)
        {
            return;
        }
        Texts texts = Game.Texts;
        if (seenTexts != texts.Version)
        {
            seenTexts = texts.Version;
            words = label?.In(texts.Language) ?? texts.Find(id) ?? "";
            isStale = true;
        }
    }

    /// <summary>For the setters of properties that move letters.</summary>
    private void Lay<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            Renew();
        }
    }

    /// <summary>Its letters have to be laid out again.</summary>
    private void Renew()
    {
        isStale = true;
        Changed();
    }
}
