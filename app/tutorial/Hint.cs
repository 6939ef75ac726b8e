namespace Lanterns.App;

/// <summary>A line that somebody says while they show something.</summary>
/// <param name="Part">its place in the guide's layers: see <see cref="HintPart"/></param>
/// <param name="Words">the number of the text</param>
/// <param name="Event">what the statistics call it</param>
/// <param name="Next">what comes after it, with the next touch</param>
internal sealed record Hint(string Part, int Words, string Event = "", Hint? Next = null)
{
    /// <summary>It can wait: it holds nobody, however new they are.</summary>
    public bool ByDay { get; init; }

    /// <summary>The guide comes in person, as tall as the screen.</summary>
    public bool InPerson { get; init; }

    /// <summary>What a touch on the words does, where it isn't only to go on.</summary>
    public Action? Leads { get; init; }

    /// <summary>There is more after a touch.</summary>
    public bool GoesOn => Next != null || Leads != null;

    /// <summary>Who says it, if it isn't the guide: the UID of somebody aboard.</summary>
    public Func<int>? Speaker { get; init; }

    /// <summary>What it is about, where a path can't tell: some cells of many.</summary>
    public Func<IEnumerable<Node?>>? Targets { get; init; }
}
