namespace Lanterns.Logic;

public sealed class JX_ExploreSkillTable : MasterTable<JX_ExploreSkillTable>
{
    public Dictionary<int, JX_ExploreSkillDefine> skillMap { get; } = [];

    public JX_ExploreSkillDefine emptySkill { get; } = new();

    public override string NAME => "KZ_ExploreSkill";

    protected override bool IsPacked => true;

    public static JX_ExploreSkillDefine GetExploreSkillDefine(int skillID)
    {
        if (Instance.skillMap.TryGetValue(skillID, out JX_ExploreSkillDefine? skill))
        {
            return skill;
        }
        KZ_Log.Error("ERROR: GetSkillDefine: skillID not exist:" + skillID);
        return Instance.emptySkill;
    }

    protected override void Clear() => skillMap.Clear();

    protected override void Parse(Json document)
    {
        foreach ((int id, Json skill) in Numbered(document, "exploreSkill"))
        {
            if (id >= 1)
            {
                skillMap[id] = JX_ExploreSkillDefine.ParseJSONObject(id, skill);
            }
        }
    }
}
