namespace Lanterns.Server;

/// <summary>A text for players, in the four languages of the game.</summary>
internal sealed record Text(string Traditional, string Japanese, string Simplified, string English)
{
    public static Text None { get; } = new("", "", "", "");

    /// <summary>The same with something in place of "{0}".</summary>
    public Text With(int number) => With($"{number}", $"{number}", $"{number}", $"{number}");

    /// <inheritdoc cref="With(int)"/>
    public Text With(Text part) => With(part.Traditional, part.Japanese, part.Simplified, part.English);

    /// <param name="language">as clients number them</param>
    public string In(int language) => language switch
    {
        1 => Japanese,
        2 => Simplified,
        3 => English,
        _ => Traditional,
    };

    private Text With(string traditional, string japanese, string simplified, string english) => new(
        Traditional.Replace("{0}", traditional), Japanese.Replace("{0}", japanese),
        Simplified.Replace("{0}", simplified), English.Replace("{0}", english));
}
