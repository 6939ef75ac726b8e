namespace Lanterns.Logic;

/// <summary>
/// The conditions that a character must meet to use a weapon, or to benefit from one of its stats. Those that aren't set don't matter.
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

    /// <param name="charDefine">looked up if left out</param>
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
