namespace Lanterns.Logic;

/// <content>The steps in which an experience bar fills.</content>
public sealed partial class KZ_CharacterExpTable
{
    /// <summary>
    /// The stops of the bar: full at the end of each level that is passed, then at the new experience. So there is one stop more than
    /// new levels. The last possible stop is the start of the highest level.
    /// </summary>
    /// <param name="exp">the total experience before, <paramref name="targetExp"/> the one after</param>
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
