/*
 * Keeps abilities by ID in abilityMap, which Parse fills from the document and Clear empties.
 * GetAbilityDefine logs an error for an unknown ID and returns emptyAbility instead of null; all
 * such callers share that one object, so it must stay unchanged.
 */
namespace Lanterns.Logic;

/// <summary>All abilities. Only loaded for battles.</summary>
public sealed class KZ_AbilityTable : MasterTable<KZ_AbilityTable>
{
    public Dictionary<int, KZ_AbilityDefine> abilityMap { get; } = [];

    /// <summary>Does nothing.</summary>
    public KZ_AbilityDefine emptyAbility { get; } = new();

    public override string NAME => "KZ_Ability";

    protected override bool LoadsByItself => false;

    public KZ_AbilityDefine GetAbilityDefine(int abilityID) =>
        Found(abilityMap, abilityID, "ERROR: GetAbilityDefine: abilityID not exist:{0}", KZ_Log.Error) ?? emptyAbility;

    protected override void Clear() => abilityMap.Clear();

    protected override void Parse(Json document) =>
        AddAll(abilityMap, document, KZ_AbilityDefine.ParseAbilityJSONObject, static ability => ability.ID);
}
