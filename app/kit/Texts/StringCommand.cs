using System.Text;

namespace Lanterns.App;

/// <summary>
/// Measures, cuts and wraps texts by their visible width. Chinese and Japanese characters count double, and widths are given in
/// such wide characters. Colour tags are never split and take no room.
/// </summary>
public static class StringCommand
{
    private const int FirstWide = 255;

    /// <summary>Letters that count half. When a text is cut into a list of lines, they include the space and "t".</summary>
    private const string Narrow = "il1!`,;:.[]'/", NarrowInLines = " ilt1!`,;:.[]'/";

    /// <summary>The width in narrow characters.</summary>
    public static int GetLimit(string? st) => st?.Sum(static c => c < FirstWide ? 1 : 2) ?? 0;

    /// <summary>Cuts a text that is wider than <paramref name="width"/> after that many characters.</summary>
    public static string? Limit(string? st, int width, bool autoDot)
    {
        if (st == null || GetLimit(st) / 2 <= width)
        {
            return st;
        }
        int length = Math.Min(width, st.Length);
        if (length > 0 && char.IsHighSurrogate(st[length - 1]))
        {
            length--;
        }
        return st[..length] + (autoDot ? "..." : "");
    }

    /// <summary>Breaks a text into lines.</summary>
    public static string? LimitMultiLine(string? st, int width) =>
        st == null ? null : string.Join('\n', new LineBreaker(width, Narrow).Break(st));

    /// <summary>The same as a list of lines.</summary>
    public static List<string> LimitMultiLineArray(string? st, int width) =>
        st == null ? [] : new LineBreaker(width, NarrowInLines).Break(st);

    /// <summary>The first <paramref name="line"/> lines only.</summary>
    public static string? LimitMultiLine(string? st, int width, int line)
    {
        if (st == null)
        {
            return null;
        }
        var breaker = new LineBreaker(width, NarrowInLines);
        List<string> lines = breaker.Break(st);
        if (line <= 0 || lines.Count <= line)
        {
            return string.Join('\n', lines);
        }
        // A line that the text itself ends keeps its break.
        string end = breaker.HardBreaks.Contains(line - 1) ? "\n" : "";
        return string.Join('\n', lines.Take(line)) + end;
    }

    public static int GetLine(string st) => st.Count(static c => c == '\n') + 1;

    /// <summary>Texts from tables write a line break and a quote as two characters.</summary>
    public static string Unescape(string st) => st.Replace("\\n", "\n").Replace("\\\"", "\"");

    private sealed class LineBreaker(int width, string narrow)
    {
        private readonly List<string> lines = [];
        private readonly StringBuilder line = new();
        private readonly StringBuilder word = new();
        private float used, wordWidth;

        /// <summary>The lines that end where the text has a break of its own.</summary>
        public HashSet<int> HardBreaks { get; } = [];

        public List<string> Break(string text)
        {
            string[] words = Unescape(text).Split(' ');
            for (int i = 0; i < words.Length; i++)
            {
                wordWidth = 0;
                Add(words[i]);
                line.Append(word);
                word.Clear();
                if (i < words.Length - 1)
                {
                    line.Append(' ');
                }
                used += wordWidth + 1;
            }
            End();
            return lines;
        }

        private void Add(string text)
        {
            for (int p = 0; p < text.Length; p++)
            {
                char c = text[p];
                if (c == '\n')
                {
                    HardBreaks.Add(lines.Count);
                    EndWithWord();
                    (used, wordWidth) = (0, 0);
                    continue;
                }
                if (IsTag(text, p))
                {
                    int end = text.IndexOf('>', p);
                    end = end < 0 ? text.Length - 1 : end;
                    word.Append(text, p, end - p + 1);
                    p = end;
                    continue;
                }
                if (char.IsLowSurrogate(c))
                {
                    // The second half of a character stays with the first, whose width counted for both.
                    word.Append(c);
                    continue;
                }
                Add(c, narrow.Contains(c) ? 0.5f : c < FirstWide ? 1 : 2);
            }
        }

        private void Add(char c, float size)
        {
            if (wordWidth + used + size > 2 * width)
            {
                if (used != 0)
                {
                    End();
                    used = 0;
                }
                else
                {
                    EndWithWord();
                    wordWidth = 0;
                }
            }
            word.Append(c);
            wordWidth += size;
        }

        private void EndWithWord()
        {
            line.Append(word);
            word.Clear();
            End();
        }

        private void End()
        {
            lines.Add(line.ToString());
            line.Clear();
        }

        private static bool IsTag(string text, int p) =>
            string.CompareOrdinal(text, p, "<color", 0, 6) == 0 || string.CompareOrdinal(text, p, "</color", 0, 7) == 0;
    }
}
