namespace Lanterns.Logic;

/// <summary>The skills of the player's ship, and of its captains.</summary>
public sealed class KZ_AirShipSkillTable : MasterTable<KZ_AirShipSkillTable>
{
    public Dictionary<int, KZ_AirShipSkillDefine> dataMap { get; } = [];

    /// <summary>By character.</summary>
    public Dictionary<int, int> captainSkill { get; } = [];

    public override string NAME => "KZ_AirshipSkillTable";

    protected override bool IsPacked => true;

    public KZ_AirShipSkillDefine? Find(int id) => dataMap.GetValueOrDefault(id);

    /// <returns>0 if the character has none</returns>
    public int FindCaptainSkill(int charID) => captainSkill.GetValueOrDefault(charID);

    protected override void Clear()
    {
        dataMap.Clear();
        captainSkill.Clear();
    }

    protected override void Parse(Json document)
    {
        foreach ((_, Json json) in document["airshipSkill"].ByNumber)
        {
            Add(KZ_AirShipSkillDefine.Parse(json));
        }
    }

    private void Add(KZ_AirShipSkillDefine skill)
    {
        dataMap.TryAdd(skill.id, skill);
        foreach (int character in skill.charList.Where(character => !captainSkill.TryAdd(character, skill.id)))
        {
            KZ_Log.Error($"airshipSkillTable duplicate captainSkill ID {skill.id} char {character}");
        }
    }
}
