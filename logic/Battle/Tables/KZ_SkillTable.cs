/*
 * Collects the skills of five documents in one map and finds them by ID. As they share the map, an
 * ID has to be unique across all five documents.
 */
namespace Lanterns.Logic;

/// <summary>All skills, including those of leaders, positions, bosses and titles.</summary>
public sealed class KZ_SkillTable : MasterTable<KZ_SkillTable>
{
    public Dictionary<int, KZ_SkillDefine> skillMap { get; } = [];

    /// <summary>Has no effect.</summary>
    public KZ_SkillDefine emptySkill { get; } = new();

    public override string NAME => "KZ_Skill";

    protected override IEnumerable<string> Documents =>
        ["KZ_Skill", "KZ_SkillLeader", "KZ_SkillTerrain", "KZ_SkillBoss", "KZ_SkillPlayer"];

    /// <summary>
    /// Doesn't return null: an unknown ID is logged and gives emptySkill, an object shared by all
    /// such callers.
    /// </summary>
    public KZ_SkillDefine GetSkillDefine(int skillID) =>
        Found(skillMap, skillID, "ERROR: GetSkillDefine: skillID not exist:{0}", KZ_Log.Error) ?? emptySkill;

    protected override void Clear() => skillMap.Clear();

    protected override void Parse(Json document) => ParseSkillTable(document);

    /// <summary>
    /// Adds to the map without clearing it, so that one document's skills don't remove those of
    /// another.
    /// </summary>
    public void ParseSkillTable(Json document) =>
        AddAll(skillMap, document, KZ_SkillDefine.ParseSkillJSONObject, static skill => skill.ID);
}
