namespace Lanterns.App;

/// <summary>A line that somebody says while they point at something.</summary>
/// <param name="Part">its place in the guide's layers: see <see cref="HintPart"/></param>
/// <param name="Words">the number of the text</param>
/// <param name="Event">what the statistics call it</param>
/// <param name="Next">what comes after it</param>
internal sealed record Hint(string Part, int Words, string Event = "", Hint? Next = null);
