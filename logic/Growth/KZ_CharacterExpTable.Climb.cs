namespace Lanterns.Logic;

/// <content>How a level bar runs up.</content>
public sealed partial class KZ_CharacterExpTable
{
    /// <summary>
    /// Where the bar halts on its way: full at the end of each level that is left behind, then where the experience ends. So
    /// there is one halt more than there are new levels. Nobody climbs beyond the start of the highest level.
    /// </summary>
    /// <param name="exp">the whole experience before, <paramref name="targetExp"/> the one after</param>
    public IEnumerable<ExpInfo> Climb(int expType, int maxLevel, int exp, int targetExp)
    {
        int first = Math.Clamp(FindNextLevel(expType, 1, Math.Min(exp, targetExp)), 1, maxLevel);
        int last = Math.Clamp(FindNextLevel(expType, first, targetExp), first, maxLevel);
        for (int level = first; level < last; level++)
        {
            yield return GetExpInfo(expType, level, GetExp(expType, level + 1));
        }
        yield return GetExpInfo(expType, last, last < maxLevel ? targetExp : GetExp(expType, last));
    }
}
