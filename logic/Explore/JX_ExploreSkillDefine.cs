namespace Lanterns.Logic;

public enum JX_ExploreSkillType
{
    NONE = 0,
    MEMBER = 1,
    LEADER = 2,
    WAREHOUSE = 3,
}

/// <summary>A character's talent for exploring.</summary>
public sealed class JX_ExploreSkillDefine
{
    private static readonly JsonFields<JX_ExploreSkillDefine> Fields = new()
    {
        { "type", static (skill, value) => skill.type = TypeOf(value.Word) },
        { "modifier", static (skill, value) => skill.moneyRate = value.AllOf("moneyGainUp").LastOrDefault().Int },
    };

    public int ID;
    public JX_ExploreSkillType type;

    /// <summary>How much more money a zone gives, in percent.</summary>
    public int moneyRate;

    public static JX_ExploreSkillDefine ParseJSONObject(int id, Json json) => Fields.Read(json, new() { ID = id });

    private static JX_ExploreSkillType TypeOf(string word) => word.ToLowerInvariant() switch
    {
        "member" => JX_ExploreSkillType.MEMBER,
        "leader" => JX_ExploreSkillType.LEADER,
        "warehouse" => JX_ExploreSkillType.WAREHOUSE,
        _ => JX_ExploreSkillType.NONE,
    };
}
