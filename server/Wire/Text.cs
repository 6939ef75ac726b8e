namespace Lanterns.Server;

/// <summary>A text for players, in the four languages of the game.</summary>
internal sealed record Text(string Traditional, string Japanese, string Simplified, string English)
{
    public static Text None { get; } = new("", "", "", "");

    /// <summary>For texts that are the same in all languages: names, numbers, and what players have typed.</summary>
    public static Text Same(string words) => new(words, words, words, words);

    /// <summary>The same text with something in place of "{0}".</summary>
    public Text With(int number) => With(Same($"{number}"));

    /// <inheritdoc cref="With(int)"/>
    public Text With(Text part, string mark = "{0}") => new(
        Traditional.Replace(mark, part.Traditional), Japanese.Replace(mark, part.Japanese),
        Simplified.Replace(mark, part.Simplified), English.Replace(mark, part.English));

    /// <summary>Adds a line.</summary>
    public Text Then(Text line) => new(
        $"{Traditional}\n{line.Traditional}", $"{Japanese}\n{line.Japanese}", $"{Simplified}\n{line.Simplified}", $"{English}\n{line.English}");

    /// <param name="language">the number that clients use for it</param>
    public string In(int language) => language switch
    {
        1 => Japanese,
        2 => Simplified,
        3 => English,
        _ => Traditional,
    };
}
