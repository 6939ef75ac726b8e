/*
 * Tests a combatant's type, races, element, character ID and abilities against values from the
 * data. Keys makes the conditions, and each class compares one property when IsValid is called. A
 * list of numbers becomes several separate conditions, so its meaning depends on whether the
 * caller combines them with AllHold or AnyHolds.
 */
using static Lanterns.Logic.ConditionLists;

namespace Lanterns.Logic;

/// <summary>Conditions for who a combatant is.</summary>
internal static class IdentityConditions
{
    /// <summary>
    /// With AnyHolds, "charID": [3, 5] accepts either character, while with AllHold no one can
    /// pass. For "charIDNot": [3, 5] it is the reverse: AllHold shuts out both, but AnyHolds lets
    /// everybody through, since character 3 still differs from 5.
    /// </summary>
    public static readonly DataKeys<KZ_SkillCondition> Keys = new()
    {
        { "type", static value => new KZ_UnitTypeCondition((KZ_UnitType)value.Int) },
        { "race", static value => new KZ_RaceCondition(value.Int) },
        { "element", static value => new KZ_ElementCondition((KZ_Element)KZ_Define.ParseElement(value.Word)) },
        { "charID", Each(static charID => new KZ_CharIDCondition(charID)) },
        { "charIDBegin", static value => new KZ_CharIDBeginCondition(value.Int) },
        { "charIDEnd", static value => new KZ_CharIDEndCondition(value.Int) },
        { "charIDNot", Each(static charID => new KZ_CharIDNotCondition(charID)) },
        { "ability", Each(static abilityID => new KZ_AbilityIDCondition(abilityID)) },
        { "abilityNot", Each(static abilityID => new KZ_AbilityIDNotCondition(abilityID)) },
    };
}

public sealed class KZ_UnitTypeCondition(KZ_UnitType type) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) => battleChar.type1 == type;
}

/// <summary>
/// A combatant can have two races, and a match with either is enough.
/// </summary>
public sealed class KZ_RaceCondition(int race) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        battleChar.race == race || battleChar.race2 == race;
}

public sealed class KZ_ElementCondition(KZ_Element element) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) => battleChar.element1 == element;
}

/// <summary>Not in <see cref="IdentityConditions.Keys"/>: the data uses two conditions instead, of which one must hold.</summary>
public sealed class KZ_MultiElementCondition(KZ_Element element1, KZ_Element element2) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        battleChar.element1 == element1 || battleChar.element1 == element2;
}

public sealed class KZ_CharIDCondition(int charID) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) => battleChar.charID == charID;
}

/// <summary>
/// Includes the limit. Together with charIDEnd under AllHold it makes a range: 100 and 199 accept
/// 100, 150 and 199, but not 200.
/// </summary>
public sealed class KZ_CharIDBeginCondition(int charID) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) => battleChar.charID >= charID;
}

public sealed class KZ_CharIDEndCondition(int charID) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) => battleChar.charID <= charID;
}

public sealed class KZ_CharIDNotCondition(int charID) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) => battleChar.charID != charID;
}

/// <summary>
/// Looks in the list of the character's definition, not in the abilityList that
/// KZ_BattleCharacterClass keeps with the abilities of its weapons. It needs charDefine to be set.
/// </summary>
public sealed class KZ_AbilityIDCondition(int abilityID) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        battleChar.charDefine.abilityList.Contains(abilityID);
}

public sealed class KZ_AbilityIDNotCondition(int abilityID) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        !battleChar.charDefine.abilityList.Contains(abilityID);
}
