/*
 * Finds a skill's damage factor from the characters in its chain. FactorOf counts those that pass
 * Fits, then uses the count to choose from the row that the skill's KZ_DamageOverride names.
 */
namespace Lanterns.Logic;

/// <summary>How much stronger a skill gets with each matching character in its skill chain.</summary>
public sealed class KZ_ChainSkillFactorTable : MasterTable<KZ_ChainSkillFactorTable>
{
    public Dictionary<int, KZ_ChainSkillFactor> chainSkillFactorMap { get; } = [];

    public KZ_ChainSkillFactor emptyChainSkillFactor { get; } = new();

    public override string NAME => "KZ_ChainSkillFactor";

    public KZ_ChainSkillFactor GetChainSkillFactor(int id) =>
        Found(chainSkillFactorMap, id, "ChainSkillFactor {0} not find !") ?? emptyChainSkillFactor;

    /// <summary>The factor for a skill's damage.</summary>
    public float FactorOf(KZ_DamageOverride change, List<int> chain)
    {
        // A character that is in the chain twice counts twice.
        int count = chain.Count(charID => Fits(change, KZ_CharacterTable.Instance.GetCharDefine(charID), charID));
        // With factors 1.2 and 1.5, one match gives index 0 and 1.2; three matches give Min(3, 2)
        // - 1 = 1 and 1.5. No match would give index -1, so it is handled apart, with factor 1. An
        // unknown row has no factors and also gives 1.
        List<float> factors = GetChainSkillFactor(change.chainSkillTable).damageUp;
        // If there are more than the row has factors, the last one counts.
        float factor = count == 0 || factors.Count == 0 ? 1 : factors[Math.Min(count, factors.Count) - 1];
        KZ_Log.Log(
            $"### damageOverride.chainSkillTable: {change.chainSkillTable} chainSkillCounter: {count} damageUp: {factor}");
        return factor;
    }

    protected override void Clear() => chainSkillFactorMap.Clear();

    protected override void Parse(Json document)
    {
        foreach ((int id, Json row) in Numbered(document, "chainSkill"))
        {
            chainSkillFactorMap.Add(id, KZ_ChainSkillFactor.ParseJSONObject(row, id));
        }
    }

    /// <summary>
    /// All conditions must hold, but either of the two races is enough. An excluded ID fails even
    /// if chainSkillCharIDList contains it.
    /// </summary>
    private static bool Fits(KZ_DamageOverride change, KZ_CharacterDefine character, int charID) =>
        IsFreeOr(change.chainSkillCharTypeList, (int)character.type1) &&
        (IsFreeOr(change.chainSkillRaceList, character.race) || change.chainSkillRaceList.Contains(character.race2)) &&
        IsFreeOr(change.chainSkillCharIDList, charID) && !change.chainSkillNotCharIDList.Contains(charID);

    /// <summary>
    /// An empty list sets no condition.
    /// </summary>
    private static bool IsFreeOr(List<int> wanted, int value) => wanted.Count == 0 || wanted.Contains(value);
}
