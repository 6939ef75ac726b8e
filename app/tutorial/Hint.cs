namespace Lanterns.App;

/// <summary>A line that somebody says while they point at something.</summary>
/// <param name="Target">what they point at: its path, from the first object of that name on</param>
/// <param name="Words">the number of the text</param>
/// <param name="Event">what the statistics call it</param>
/// <param name="Next">what comes after it</param>
internal sealed record Hint(string Target, int Words, string Event = "", Hint? Next = null)
{
    /// <summary>False: there are many to choose from, and it is the heading above them, which the words may cover.</summary>
    public bool Points { get; init; } = true;
}
