namespace Lanterns.Logic;

/// <summary>An enemy ship.</summary>
public sealed class KZ_AirShipEnemyDefine : KZ_AirShipActionDefine
{
    private static readonly JsonFields<KZ_AirShipEnemyDefine> Fields = new()
    {
        { "icon", static (ship, value) => (ship.icon, ship.iconName) = (value.Int, value.Word) },
        { "localSkill", static (ship, value) => ship.ReadSkills(value) },
    };

    /// <summary>Either a number or a name.</summary>
    public int icon;
    public string iconName = "";
    public KZ_LevelStat stat;

    public Dictionary<int, KZ_AirShipSkillDefine> localSkillList { get; } = [];

    public void ParseJSONObject(Json json)
    {
        Fields.Read(json, this);
        stat.ParseJSONObject(json);
        ParseActionJSONObject(json);
    }

    private void ReadSkills(Json list)
    {
        foreach (Json item in list.Objects)
        {
            KZ_AirShipSkillDefine skill = KZ_AirShipSkillDefine.Parse(item);
            localSkillList.Add(skill.id, skill);
        }
    }
}
