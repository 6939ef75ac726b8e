namespace Lanterns.App;

/// <summary>Remembers what a greeting has already said, so that it isn't repeated each time the player comes home.</summary>
internal sealed class SeenNews
{
    private readonly HashSet<int> known = [];

    /// <param name="now">everything there is to tell now</param>
    /// <returns>whether something is new since the last call</returns>
    public bool HasMore(IEnumerable<int> now)
    {
        int[] all = [.. now];
        bool hasMore = !known.IsSupersetOf(all);
        known.Clear();
        known.UnionWith(all);
        return hasMore;
    }
}
