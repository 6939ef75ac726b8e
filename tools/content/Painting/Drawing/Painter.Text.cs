namespace Lanterns.Content.Painting;

internal partial class Painter
{
    /// <summary>Half the height of a capital letter, as a share of the font size: used to centre text on y.</summary>
    private const float OpticalMiddle = .362f;

    private const string NeverFirst = "，。、！？：；…」』）ー";

    public float Measure(string text, Lettering look)
    {
        using var font = FontOf(look, look.SizeIn(Language));
        return font.MeasureText(text);
    }

    /// <summary>
    /// Writes one line, vertically centred on y, and returns its width. If it is wider than the room, it shrinks.
    /// </summary>
    public float Text(string text, float x, float y, Lettering look, Align align = Align.Middle, float room = 0)
    {
        float size = look.SizeIn(Language), width = Measure(text, look);
        if (room > 0 && width > room)
        {
            size *= room / width;
            width = room;
        }
        float left = align switch { Align.Left => x, Align.Middle => x - width / 2, _ => x - width };
        using var font = FontOf(look, size);
        using var letters = font.GetTextPath(text, new SKPoint(left, y + size * OpticalMiddle));
        Write(letters, look, size, y);
        return width;
    }

    /// <summary>Writes text from y downwards and wraps it to the width.</summary>
    public void Lines(string text, float x, float y, float width, float step, Lettering look, Align align = Align.Left)
    {
        var lines = Break(text, width, look);
        for (int i = 0; i < lines.Count; i++)
        {
            Text(lines[i], x, y + i * step, look, align);
        }
    }

    /// <summary>
    /// Wraps text into as few lines as possible. If the last one would be very short, the others get shorter, too.
    /// </summary>
    public List<string> Break(string text, float width, Lettering look)
    {
        var lines = Fill(text, width, look);
        for (float narrower = width; lines.Count > 1 && Measure(lines[^1], look) < width * .36f;)
        {
            var evener = Fill(text, narrower -= width * .04f, look);
            if (evener.Count > lines.Count)
            {
                break;
            }
            lines = evener;
        }
        return lines;
    }

    private List<string> Fill(string text, float width, Lettering look)
    {
        var lines = new List<string>();
        foreach (string paragraph in text.Split('\n'))
        {
            string line = "";
            foreach (string piece in Pieces(paragraph))
            {
                if (line != "" && Measure((line + piece).TrimEnd(), look) > width)
                {
                    lines.Add(line.TrimEnd());
                    line = "";
                }
                line += piece;
            }
            lines.Add(line.TrimEnd());
        }
        return lines;
    }

    /// <summary>Pieces that must not be split: words with their space, or single letters with closing punctuation.</summary>
    private IEnumerable<string> Pieces(string paragraph)
    {
        if (Language == Language.English)
        {
            return paragraph.Split(' ').Select(word => word + " ");
        }
        var pieces = new List<string>();
        foreach (char letter in paragraph)
        {
            if (pieces.Count > 0 && Clings(pieces[^1][^1], letter))
            {
                pieces[^1] += letter;
            }
            else
            {
                pieces.Add(letter.ToString());
            }
        }
        return pieces;
    }

    private static bool Clings(char before, char letter) =>
        NeverFirst.Contains(letter) || char.IsAsciiLetterOrDigit(before) && char.IsAsciiLetterOrDigit(letter);

    private void Write(SKPath letters, Lettering look, float size, float y)
    {
        float fat = look.FatAt(size), outline = look.Outline * 2 + fat;
        if (look.Outline > 0)
        {
            if (look.Drop > 0)
            {
                Fatten(letters.Moved(0, look.Drop), look.OutlineColour, outline);
            }
            Fatten(letters, look.OutlineColour, outline);
        }
        if (look.Sheen is { } sheen)
        {
            if (fat > 0)
            {
                Stroke(letters, Gradient.Down(y - size * .4f, y + size * .4f, sheen), fat);
            }
            Fill(letters, Gradient.Down(y - size * .4f, y + size * .4f, sheen));
        }
        else
        {
            Fatten(letters, look.Colour, fat);
        }
    }

    private void Fatten(SKPath letters, SKColor colour, float by)
    {
        using var paint = Pen(by);
        paint.Style = by > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        paint.Color = colour;
        Canvas.DrawPath(letters, paint);
    }

    private SKFont FontOf(Lettering look, float size) =>
        new((look.Round ? Fonts.FindRound(Language) : null) ?? Fonts.Find(Language, look.Bold, look.Serif), size) { Subpixel = true };
}
