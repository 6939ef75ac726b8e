namespace Lanterns.Logic;

/// <summary>
/// What a character must be for a weapon, or one of its stats, to do anything. What isn't set asks for nothing.
/// </summary>
public sealed class JX_WeaponCondition
{
    private static readonly JsonFields<JX_WeaponCondition> Fields = new()
    {
        { "charID", static (condition, value) => condition.unitChar = value.Ints(orOne: true) },
        { "level", static (condition, value) => condition.unitLevel = value.Int },
        { "type", static (condition, value) => condition.unitType = (KZ_UnitType)value.Int },
        { "race", static (condition, value) => condition.unitRace = value.Int },
        {
            "element", static (condition, value) =>
                condition.unitElement = (KZ_Element)KZ_Define.ParseElement(value.Word)
        },
    };

    public List<int> unitChar = [];
    public int unitLevel;
    public KZ_UnitType unitType;
    public int unitRace;
    public KZ_Element unitElement;

    public void ParseJSONObject(Json json) => Fields.Read(json, this);

    /// <param name="charDefine">left out, it is looked up</param>
    public bool isActive(KZ_CharData charData, KZ_CharacterDefine? charDefine = null)
    {
        if ((unitLevel >= 1 && charData.level < unitLevel) || (unitChar.Count > 0 && !unitChar.Contains(charData.ID)))
        {
            return false;
        }
        charDefine ??= KZ_CharacterTable.Instance.GetCharDefine(charData.ID);
        return (unitType == KZ_UnitType.NONE || charDefine.type1 == unitType)
            && (unitRace < 1 || charDefine.race == unitRace || charDefine.race2 == unitRace)
            && (unitElement == KZ_Element.ELE_NONE || charDefine.element1 == unitElement);
    }
}
