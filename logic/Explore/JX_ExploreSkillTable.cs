namespace Lanterns.Logic;

public sealed class JX_ExploreSkillTable : MasterTable<JX_ExploreSkillTable>
{
    public Dictionary<int, JX_ExploreSkillDefine> skillMap { get; } = [];

    public JX_ExploreSkillDefine emptySkill { get; } = new();

    public override string NAME => "KZ_ExploreSkill";

    protected override bool IsPacked => true;

    public static JX_ExploreSkillDefine GetExploreSkillDefine(int skillID) =>
        Found(Instance.skillMap, skillID, "ERROR: GetSkillDefine: skillID not exist:{0}", KZ_Log.Error) ?? Instance.emptySkill;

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
