namespace Lanterns.Content.Sound;

/// <summary>Some bars of music. A section that is "like" another one keeps all rows that it doesn't write again.</summary>
internal sealed class Section(Section? like)
{
    private readonly Dictionary<string, List<string>> rows = like is null ? [] : new(like.rows);
    private readonly HashSet<string> written = [];

    public int Length => rows[Score.Chords].Count;

    public void Write(string row, string bars)
    {
        if (written.Add(row))
        {
            rows[row] = [];
        }
        rows[row].AddRange(bars.Trim('|').Split('|'));
    }

    /// <summary>The steps of a row. A row that is shorter than the section is repeated.</summary>
    public List<Step> Steps(string row)
    {
        if (!rows.TryGetValue(row, out var bars))
        {
            return [];
        }
        if (Length % bars.Count != 0)
        {
            throw new FormatException($"{row} has {bars.Count} bars, which don't fill a section of {Length}.");
        }
        return Step.Read(Enumerable.Range(0, Length).Select(bar => bars[bar % bars.Count]));
    }
}
