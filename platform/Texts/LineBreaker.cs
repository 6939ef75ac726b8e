using System.Text;

namespace Lanterns.Platform;

/// <summary>
/// Finds where a text wraps. Chinese and Japanese wrap anywhere, except before a closing and after an opening mark.
/// </summary>
public static class LineBreaker
{
    private const string NeverFirst =
        "、。，．・：；？！…‥ー～）］｝〕〉》」』】〙〗〟’”»ヽヾゝゞ々ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ%％℃!),.:;?]}";
    private const string NeverLast = "（［｛〔〈《「『【〘〖〝‘“«([{";

    /// <summary>A last line shorter than this share of the width looks forgotten.</summary>
    private const float Lonely = 0.2f;

    /// <summary>A centred text of up to this many lines looks best if they are equally long.</summary>
    private const int Few = 3;

    /// <summary>
    /// Fills in the end of each line; spaces at a line's end belong to it. All lines become a little shorter if that
    /// keeps a short word from standing alone in the last one.
    /// </summary>
    public static void Break(IReadOnlyList<Rune> text, IReadOnlyList<float> advances, float width, List<int> ends, WholeWords names, bool isCentred = false)
    {
        BreakAt(text, advances, width, ends);
        int lines = ends.Count;
        if (lines > 1 && ((isCentred && lines <= Few) || text.Any(IsWide)))
        {
            BreakEvenly(text, advances, width, ends, names);
            return;
        }
        for (float narrower = 0.95f; IsLonely() && narrower > 0.7f; narrower -= 0.05f)
        {
            BreakAt(text, advances, width * narrower, ends);
            if (ends.Count > lines)
            {
                BreakAt(text, advances, width, ends);
                return;
            }
        }

        bool IsLonely()
        {
            if (ends.Count < 2 || text[ends[^2] - 1].Value == '\n')
            {
                return false;
            }
            float last = 0;
            for (int i = ends[^2]; i < text.Count; i++)
            {
                last += advances[i];
            }
            return last < width * Lonely;
        }
    }

    /// <summary>Breaks each paragraph by itself. One that has no good places to break keeps its lines.</summary>
    private static void BreakEvenly(
        IReadOnlyList<Rune> text, IReadOnlyList<float> advances, float width, List<int> ends, WholeWords names)
    {
        int[] greedy = [.. ends];
        ends.Clear();
        for (int line = 0, start = 0; line < greedy.Length; line++)
        {
            int first = line, end = greedy[line];
            while (line + 1 < greedy.Length && text[end - 1].Value != '\n')
            {
                end = greedy[++line];
            }
            int lines = line - first + 1, letters = end > start && text[end - 1].Value == '\n' ? end - 1 : end;
            if (lines > 1 && EvenLines.Break(text, advances, start, letters, width, lines, ends, names))
            {
                ends[^1] = end;
            }
            else
            {
                ends.AddRange(greedy.AsSpan(first, lines));
            }
            start = end;
        }
    }

    /// <summary>Fills one line after the other, so that what stands already doesn't move while more is written.</summary>
    internal static void BreakAt(IReadOnlyList<Rune> text, IReadOnlyList<float> advances, float width, List<int> ends)
    {
        ends.Clear();
        int start = 0, lastChance = -1;
        float used = 0;
        for (int i = 0; i < text.Count; i++)
        {
            if (text[i].Value == '\n')
            {
                ends.Add(i + 1);
                (start, used, lastChance) = (i + 1, 0, -1);
                continue;
            }
            if (i > start && MayBreak(text[i - 1], text[i]))
            {
                lastChance = i;
            }
            used += advances[i];
            if (used <= width || i == start || Rune.IsWhiteSpace(text[i]))
            {
                continue;
            }
            int end = lastChance > start ? lastChance : i;
            ends.Add(end);
            (start, used, lastChance) = (end, 0, -1);
            i = end - 1;
        }
        ends.Add(text.Count);
    }

    internal static bool MayBreak(Rune before, Rune after)
    {
        if (Rune.IsWhiteSpace(before))
        {
            return !Rune.IsWhiteSpace(after);
        }
        return (IsWide(before) || IsWide(after)) && !Contains(NeverFirst, after) && !Contains(NeverLast, before) &&
            !Rune.IsWhiteSpace(after);
    }

    internal static bool IsWide(Rune rune) => rune.Value >= 0x2E80;

    internal static bool Contains(string marks, Rune rune) => rune.IsBmp && marks.Contains((char)rune.Value);
}
