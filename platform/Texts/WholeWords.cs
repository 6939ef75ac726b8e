using System.Text;

namespace Lanterns.Platform;

/// <summary>
/// Names that stay in one line if possible. Chinese has no spaces that show where one begins and ends.
/// </summary>
public sealed class WholeWords
{
    private readonly Dictionary<char, string[]> byFirst;

    public WholeWords(IEnumerable<string> words) => byFirst = words
        .SelectMany(static word => word.Split(' ')).Where(static word => word.Length > 1 && LineBreaker.IsWide(new(word[0])))
        .Distinct().GroupBy(static word => word[0]).ToDictionary(static words => words.Key, static words => words.ToArray());

    /// <summary>Marks the letters that continue a name: there should be no line break before them.</summary>
    internal void Mark(IReadOnlyList<Rune> text, int start, int end, Span<bool> goesOn)
    {
        goesOn.Clear();
        for (int i = start; i < end; i++)
        {
            if (text[i].IsBmp && byFirst.TryGetValue((char)text[i].Value, out string[]? words))
            {
                foreach (string word in words)
                {
                    if (i + word.Length <= end && IsAt(text, i, word))
                    {
                        goesOn.Slice(i - start + 1, word.Length - 1).Fill(true);
                    }
                }
            }
        }
    }

    private static bool IsAt(IReadOnlyList<Rune> text, int at, string word)
    {
        for (int i = 0; i < word.Length; i++)
        {
            if (text[at + i].Value != word[i])
            {
                return false;
            }
        }
        return true;
    }
}
