namespace Lanterns.Logic;

/// <summary>All skills: those that are used, those of leaders, of places, of great enemies and of titles.</summary>
public sealed class KZ_SkillTable : MasterTable<KZ_SkillTable>
{
    public Dictionary<int, KZ_SkillDefine> skillMap { get; } = [];

    /// <summary>Does nothing.</summary>
    public KZ_SkillDefine emptySkill { get; } = new();

    public override string NAME => "KZ_Skill";

    protected override IEnumerable<string> Documents =>
        ["KZ_Skill", "KZ_SkillLeader", "KZ_SkillTerrain", "KZ_SkillBoss", "KZ_SkillPlayer"];

    public KZ_SkillDefine GetSkillDefine(int skillID)
    {
        if (skillMap.TryGetValue(skillID, out KZ_SkillDefine? skill))
        {
            return skill;
        }
        KZ_Log.Error("ERROR: GetSkillDefine: skillID not exist:" + skillID);
        return emptySkill;
    }

    protected override void Clear() => skillMap.Clear();

    protected override void Parse(Json document) => ParseSkillTable(document);

    /// <summary>The names of its lists only help whoever writes them.</summary>
    public void ParseSkillTable(Json document)
    {
        foreach (Json json in document.Members.SelectMany(static list => list.Value.Items).Where(static item => item.IsObject))
        {
            KZ_SkillDefine skill = KZ_SkillDefine.ParseSkillJSONObject(json);
            if (skill.ID > 0 && !skillMap.TryAdd(skill.ID, skill))
            {
                KZ_Log.Log($"KZ_SkillTable : ID={skill.ID}alreadys exists");
            }
        }
    }
}
