using System.Text;

namespace Lanterns.Platform;

/// <summary>
/// Takes typed text once it is touched, until something else is touched or Enter is pressed. Characters that are still
/// being composed from several keys, as in Chinese and Japanese, are underlined.
/// </summary>
public sealed class TextField : TouchArea
{
    /// <summary>The distance between its edge and the words.</summary>
    public const float Margin = 30;

    private string words = "", composed = "";
    private int caret, composedCaret;
    private Handler? change, done;

    /// <summary>Shows the words, which begin at its place.</summary>
    public Text Text { get; set; } = null!;

    /// <summary>Marks where the next letter goes.</summary>
    public Visual? Caret { get; set; }

    /// <summary>Underlines what is still being composed.</summary>
    public TextureQuad? Line { get; set; }

    /// <summary>Shown while there are no words.</summary>
    public Node? Hint { get; set; }

    /// <summary>Looks pressed while the field has the focus.</summary>
    public Sprite? Face { get; set; }

    /// <summary>How much text fits in: a Latin letter counts 1, a Chinese character 2. 0 for no limit.</summary>
    public int MaxWidth { get; set; }

    /// <summary>Only accepts digits.</summary>
    public bool Digits { get; set; }

    /// <summary>Shortens the words for as long as nobody types.</summary>
    public Func<string, string>? ShortenAtRest
    {
        get;
        set
        {
            field = value;
            (Text.OneLine, Text.Width) = (BreakLines == null, BreakLines == null ? Size.X - 2 * Margin : 0);
            Show();
        }
    }

    /// <summary>Breaks the words into lines, for a field that shows several, from its upper edge on.</summary>
    public Func<string, string>? BreakLines
    {
        get;
        set
        {
            field = value;
            (Text.Rise, Text.Node.Y, Text.LineSpacing) = (Rise.Top, Size.Y / 2 - Margin, 1.4f);
            Show();
        }
    }

    /// <summary>Called when Enter was pressed.</summary>
    public Action? Done { get; set; }

    public string ChangeHandler { get => change?.Name ?? ""; set => change = Handler.Of(value); }

    public string DoneHandler { get => done?.Name ?? ""; set => done = Handler.Of(value); }

    public string Words
    {
        get => words;
        set
        {
            // Returns can't be typed. They only ever hide a tag, which the field does itself when it shows the words.
            words = value.Replace("\r", "");
            caret = words.Length;
            Show();
        }
    }

    /// <summary>Whether typed text goes to this field.</summary>
    public bool HasFocus
    {
        get => Game.Input.Field == this;
        set
        {
            if (value != HasFocus)
            {
                TextField? other = Game.Input.Field;
                Game.Input.Field = value ? this : null;
                other?.Finish();
                Show();
            }
        }
    }

    /// <summary>
    /// Where the next letter goes, in pixels: left, top, right, bottom. The system shows its choice of characters
    /// beside it. Null when it can't be seen.
    /// </summary>
    public Vector4? CaretPixels
    {
        get
        {
            if (Caret == null || Picker.CameraOf(this) is not { } camera)
            {
                return null;
            }
            var half = new Vector3(0, Text.Size * 0.6f, 0);
            Vector2 top = camera.ToPixels(Caret.Node.ToWorld(half)), bottom = camera.ToPixels(Caret.Node.ToWorld(-half));
            return new(top, bottom.X, bottom.Y);
        }
    }

    public override IEnumerable<Handler> Handlers => new[] { change, done }.OfType<Handler>();

    /// <summary>A handler that fails is logged.</summary>
    internal void Take(InputEvent typed)
    {
        try
        {
            Understand(typed);
        }
        catch (Exception error)
        {
            Game.Log.Error($"{Node.Path}: {error}");
        }
    }

    protected internal override void OnCreated() => Show();

    protected internal override void OnPress(Vector2 pixels)
    {
        base.OnPress(pixels);
        caret = words.Length;
        HasFocus = true;
    }

    protected internal override void OnFrame()
    {
        if (Caret != null && HasFocus)
        {
            Caret.Enabled = Game.Clock.RealTime % 1 < 0.6;
        }
    }

    protected internal override void OnDisabled() => HasFocus = false;

    private void Understand(InputEvent typed)
    {
        if (typed.Kind == InputKind.Composition)
        {
            composed = typed.Text;
            composedCaret = Math.Clamp((int)typed.Place.X, 0, composed.Length);
            Show();
            return;
        }
        if (typed.Kind == InputKind.Text)
        {
            composed = "";
            Insert(typed.Text);
            Show();
            return;
        }
        if (composed.Length > 0)
        {
            // While characters are being composed, the keys belong to the system's input method.
            return;
        }
        switch (typed.Text)
        {
            case "Back" when caret > 0:
                int from = Before(words, caret);
                Change(words.Remove(from, caret - from), from);
                break;
            case "Delete" when caret < words.Length:
                Change(words.Remove(caret, After(words, caret) - caret), caret);
                break;
            case "Left" when caret > 0:
                caret = Before(words, caret);
                break;
            case "Right" when caret < words.Length:
                caret = After(words, caret);
                break;
            case "Home":
                caret = 0;
                break;
            case "End":
                caret = words.Length;
                break;
            case "Escape":
                HasFocus = false;
                break;
            case "Enter":
                HasFocus = false;
                Done?.Invoke();
                done?.Call(this);
                break;
        }
        Show();
    }

    private static int WidthOf(string text) => text.Sum(static letter => letter < 255 ? 1 : 2);

    private static int Before(string text, int place) => place - (place > 1 && char.IsLowSurrogate(text[place - 1]) ? 2 : 1);

    private static int After(string text, int place) =>
        place + (place + 1 < text.Length && char.IsHighSurrogate(text[place]) ? 2 : 1);

    private void Insert(string typed)
    {
        // Unreadable parts, such as half a character, are enumerated as replacement characters.
        string fitting = string.Concat(typed.EnumerateRunes().Where(letter =>
            letter != Rune.ReplacementChar && !Rune.IsControl(letter) && (!Digits || letter.Value is >= '0' and <= '9')));
        while (MaxWidth > 0 && fitting.Length > 0 && WidthOf(words) + WidthOf(fitting) > MaxWidth)
        {
            fitting = fitting[..^(fitting.Length > 1 && char.IsLowSurrogate(fitting[^1]) ? 2 : 1)];
        }
        if (fitting.Length > 0)
        {
            Change(words.Insert(caret, fitting), caret + fitting.Length);
        }
    }

    /// <summary>Keeps the characters that were still being composed when the player left the field.</summary>
    private void Finish()
    {
        string seen = composed;
        composed = "";
        Insert(seen);
        Show();
    }

    private void Change(string to, int newCaret)
    {
        (words, caret) = (to, newCaret);
        change?.Call(this);
    }

    private void Show()
    {
        if (Text == null)
        {
            return;
        }
        bool hasFocus = Node.World != null && HasFocus;
        string all = words.Insert(caret, composed);
        int at = caret + (composed.Length > 0 ? composedCaret : 0);
        Func<int, Vector2> place = BreakLines == null ? ShowPart(all, at) : ShowLines(all, at);
        if (ShortenAtRest != null && !hasFocus)
        {
            Text.Words = ColorTags.Hide(ShortenAtRest(words));
        }
        if (Caret != null)
        {
            Caret.Enabled = hasFocus;
            (Caret.Node.X, Caret.Node.Y) = (place(at).X, place(at).Y);
        }
        if (Line != null)
        {
            // What is being composed may run on into the next line: only the part in the last line is underlined.
            Vector2 end = place(caret + composed.Length), from = place(caret);
            from.X = from.Y == end.Y ? from.X : Text.Node.X;
            Line.Enabled = end.X > from.X;
            (Line.Node.X, Line.Node.Y) = (from.X, end.Y - Text.Size * 0.55f);
            Line.Size = Line.Size with { X = end.X - from.X };
        }
        Hint?.Active = words.Length == 0 && !hasFocus;
        if (Face?.Picture is { } face && (hasFocus ? face.Pressed : face.Released) is { } other)
        {
            Face.Picture = other;
        }
    }

    /// <summary>A text longer than the field shows the part around the caret.</summary>
    /// <returns>gives the place of a letter</returns>
    private Func<int, Vector2> ShowPart(string all, int at)
    {
        float room = Size.X - 2 * Margin;
        int start = 0, end = all.Length;
        while (start < at && WidthOf(all, start, at) > room)
        {
            start = After(all, start);
        }
        while (end > at && WidthOf(all, start, end) > room)
        {
            end = Before(all, end);
        }
        Text.Words = ColorTags.Hide(all[start..end]);
        return letter => new(Text.Node.X + WidthOf(all, start, Math.Clamp(letter, start, end)), 0);
    }

    /// <summary>As many lines as fit, the caret's among them.</summary>
    private Func<int, Vector2> ShowLines(string all, int at)
    {
        string[] lines = BreakLines!(ColorTags.Hide(all)).Split('\n');
        float step = Text.Size * Text.LineSpacing;
        int most = Math.Max(1, (int)((Size.Y - 2 * Margin) / step + 0.3f)), first = Math.Max(0, Find(at).Line - most + 1);
        Text.Words = string.Join('\n', lines.Skip(first).Take(most));
        return letter =>
        {
            (int line, string before) = Find(letter);
            return new(Text.Node.X + Text.WidthOf(before), Text.Node.Y - Text.Size * 0.6f - (line - first) * step);
        };

        // Line breaks weren't typed, and neither were the returns that hide tags: both don't count.
        (int Line, string Before) Find(int letter)
        {
            int line = 0;
            for (; line < lines.Length - 1 && letter > Typed(lines[line]); line++)
            {
                letter -= Typed(lines[line]);
            }
            int end = 0;
            for (int left = letter; end < lines[line].Length && (left > 0 || lines[line][end] == '\r'); end++)
            {
                left -= lines[line][end] == '\r' ? 0 : 1;
            }
            return (line, lines[line][..end]);
        }

        static int Typed(string line) => line.Length - line.Count(static letter => letter == '\r');
    }

    private float WidthOf(string all, int from, int to) => Text.WidthOf(ColorTags.Hide(all[from..to]));
}
