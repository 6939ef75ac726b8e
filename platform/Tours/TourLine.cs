using System.Text;

namespace Lanterns.Platform;

/// <summary>One step as it is written: words separated by spaces, or in double quotes if they contain spaces.</summary>
public sealed record TourLine(int Number, string Text, IReadOnlyList<string> Words)
{
    public string Name => Words[0];

    /// <summary>Empty lines, and those that begin with "#", are left out.</summary>
    public static IEnumerable<TourLine> Read(string text) => text.Split('\n')
        .Select(static (line, index) => new TourLine(index + 1, line.Trim(), []))
        .Where(static line => line.Text.Length > 0 && line.Text[0] != '#')
        .Select(static line => line with { Words = Split(line.Text) });

    private static List<string> Split(string text)
    {
        var words = new List<string>();
        var word = new StringBuilder();
        bool isQuoted = false, isWord = false;
        foreach (char letter in text)
        {
            if (letter == '"')
            {
                isQuoted = !isQuoted;
                isWord = true;
            }
            else if (char.IsWhiteSpace(letter) && !isQuoted)
            {
                Finish();
            }
            else
            {
                word.Append(letter);
                isWord = true;
            }
        }
        Finish();
        return words;

        void Finish()
        {
            if (isWord)
            {
                words.Add(word.ToString());
            }
            word.Clear();
            isWord = false;
        }
    }
}
