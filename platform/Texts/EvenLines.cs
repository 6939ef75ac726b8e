using System.Buffers;
using System.Text;

namespace Lanterns.Platform;

/// <summary>
/// Wraps Chinese and Japanese, which have no spaces between their words, and short centred texts: into as few lines as
/// possible, which end after a punctuation mark or where a word is likely to end, and are about equally long.
/// </summary>
internal static class EvenLines
{
    /// <summary>
    /// The cost of a break at such a place. A line that is longer or shorter than the average costs the square of the
    /// difference, as a share of the width.
    /// </summary>
    private const float AfterMark = 0, BeforeWord = 0.1f, Anywhere = 0.4f, InsideWord = 0.6f, InsideName = 1.2f;

    /// <summary>The cost of one more line: more than all others together.</summary>
    private const float ALine = 1000;
    private const string Marks = "。、，．！？；：…）］｝」』】〉》";

    /// <summary>Chinese particles, which belong to the word before them.</summary>
    private const string Leaning = "的了嗎呢吧們著過吗们着过";

    /// <summary>Fills in the ends of a paragraph's lines. Returns false if there is no way to break it.</summary>
    /// <param name="lines">how many lines it takes</param>
    public static bool Break(
        IReadOnlyList<Rune> text, IReadOnlyList<float> advances, int start, int end, float width, int lines, List<int> ends, WholeWords names)
    {
        int count = end - start;
        float[] cost = ArrayPool<float>.Shared.Rent(count + 1);
        int[] from = ArrayPool<int>.Shared.Rent(count + 1);
        bool[] inName = ArrayPool<bool>.Shared.Rent(count + 1);
        names.Mark(text, start, end, inName.AsSpan(0, count));
        float even = 0;
        for (int i = start; i < end; i++)
        {
            even += advances[i] / lines;
        }
        cost[0] = 0;
        for (int i = 1; i <= count; i++)
        {
            cost[i] = float.MaxValue;
            bool isEnd = i == count;
            if (!isEnd && !LineBreaker.MayBreak(text[start + i - 1], text[start + i]))
            {
                continue;
            }
            float price = ALine + (isEnd ? 0 : inName[i] ? InsideName : PriceOf(text, start + i)), used = 0;
            for (int j = i - 1; j >= 0; j--)
            {
                bool hangsOver = used == 0 && Rune.IsWhiteSpace(text[start + j]);
                used += hangsOver ? 0 : advances[start + j];
                if (used > width)
                {
                    break;
                }
                float uneven = (used - even) / width, sum = cost[j] + price + uneven * uneven;
                if (cost[j] < float.MaxValue && sum < cost[i])
                {
                    (cost[i], from[i]) = (sum, j);
                }
            }
        }
        bool fits = cost[count] < float.MaxValue;
        int first = ends.Count;
        for (int i = count; fits && i > 0; i = from[i])
        {
            ends.Insert(first, start + i);
        }
        ArrayPool<float>.Shared.Return(cost);
        ArrayPool<int>.Shared.Return(from);
        ArrayPool<bool>.Shared.Return(inName);
        return fits;
    }

    private static float PriceOf(IReadOnlyList<Rune> text, int at)
    {
        (Rune before, Rune after) = (text[at - 1], text[at]);
        if (Rune.IsWhiteSpace(before))
        {
            return at > 1 && Rune.IsLetterOrDigit(text[at - 2]) && !LineBreaker.IsWide(after) ? BeforeWord : AfterMark;
        }
        if (LineBreaker.Contains(Marks, before))
        {
            return AfterMark;
        }
        if (LineBreaker.Contains(Leaning, after))
        {
            return InsideWord;
        }
        (Script last, Script next) = (ScriptOf(before), ScriptOf(after));
        return last == Script.Hiragana && next != Script.Hiragana ? BeforeWord
            : last == next && last != Script.Katakana ? Anywhere
            : next == Script.Han && last == Script.Katakana ? Anywhere
            : InsideWord;
    }

    private static Script ScriptOf(Rune rune) => rune.Value switch
    {
        >= 0x3041 and <= 0x309F => Script.Hiragana,
        >= 0x30A0 and <= 0x30FF => Script.Katakana,
        >= 0x2E80 => Script.Han,
        _ => Script.Latin,
    };

    private enum Script
    {
        Latin, Hiragana, Katakana, Han,
    }
}
