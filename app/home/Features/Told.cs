namespace Lanterns.App;

/// <summary>What a greeting has told of, so that nobody hears the same each time they come home.</summary>
internal sealed class Told
{
    private readonly HashSet<int> known = [];

    /// <param name="now">what there is to tell of</param>
    /// <returns>whether something has come since this was asked last</returns>
    public bool HasMore(IEnumerable<int> now)
    {
        int[] all = [.. now];
        bool hasMore = !known.IsSupersetOf(all);
        known.Clear();
        known.UnionWith(all);
        return hasMore;
    }
}
