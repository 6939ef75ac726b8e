/*
 * Sorts skills, abilities and terrain states by ID, and hits by frame. A null record gives a null
 * key, which Nullable.Compare puts before every number; two null records are equal.
 */
namespace Lanterns.Logic;

// For tools that list the data: each kind of record in its usual order.

public sealed class KZ_SkillDefineComparer : Comparer<KZ_SkillDefine>
{
    public override int Compare(KZ_SkillDefine? x, KZ_SkillDefine? y) => Nullable.Compare(x?.ID, y?.ID);
}

public sealed class KZ_AbilityDefineComparer : Comparer<KZ_AbilityDefine>
{
    public override int Compare(KZ_AbilityDefine? x, KZ_AbilityDefine? y) => Nullable.Compare(x?.ID, y?.ID);
}

public sealed class KZ_TerrainStateDefineComparer : Comparer<KZ_TerrainStateDefine>
{
    public override int Compare(KZ_TerrainStateDefine? x, KZ_TerrainStateDefine? y) => Nullable.Compare(x?.ID, y?.ID);
}

public sealed class HitOrderComparer : Comparer<KZ_HitDefine>
{
    /// <summary>
    /// Hits of one frame compare as equal, so List.Sort may change their order.
    /// </summary>
    public override int Compare(KZ_HitDefine? x, KZ_HitDefine? y) => Nullable.Compare(x?.frame, y?.frame);
}
