/*
 * Turns data keys about charging, the current action, items and effect groups into conditions.
 * KZ_SkillCondition merges Keys with the other families, calls the function of a key while it
 * parses, and later IsValid tests a combatant against the numbers and flags stored then.
 */
using static Lanterns.Logic.ConditionLists;

namespace Lanterns.Logic;

/// <summary>Conditions for a combatant's current action, and for items and groups of effects that act on it.</summary>
internal static class ActionConditions
{
    public static readonly DataKeys<KZ_SkillCondition> Keys = new()
    {
        { "charge", static value => new KZ_ChargeCondition(IsOn(value)) },
        { "areaAction", static value => new KZ_AreaActionCondition(IsOn(value)) },
        { "singleItem", static value => new KZ_SingleItemCondition(value.Int) },
        { "singleIDCount", SingleIDCount },
    };

    /// <summary>
    /// Null means no condition: DataKeys turns it into an empty list, so the parser treats the key
    /// as handled and doesn't warn about an unknown tag.
    /// </summary>
    private static KZ_SingleIDCountCondition? SingleIDCount(Json value)
    {
        (Json group, Json count) = (value["singleID"], value["count"]);
        // Both members must exist before they are read as numbers. An object that lacks one is
        // logged, a value that isn't an object is dropped silently.
        if (group.Exists && count.Exists)
        {
            return new(group.Int, count.Int);
        }
        if (value.IsObject)
        {
            KZ_Log.Error("ERROR condition define: singleIDCount needs singleID and count");
        }
        return null;
    }
}

public sealed class KZ_ChargeCondition(bool isCharge) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) => battleChar.isCharge == isCharge;
}

/// <summary>False for a combatant without an action, whatever the data asks for.</summary>
public sealed class KZ_AreaActionCondition(bool isAreaAction) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        battleChar.GetCurAction() is { } action && (action.actionArea != KZ_ActionArea.SINGLE) == isAreaAction;
}

/// <summary>The item isn't acting on the combatant yet.</summary>
public sealed class KZ_SingleItemCondition(int itemID) : KZ_SkillCondition
{
    public int itemID { get; } = itemID;

    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) => !battleChar.IsUsingItem(itemID);
}

/// <summary>
/// Holds from the count upwards: with a count of 2, two or three effects of the group pass and one
/// doesn't.
/// </summary>
public sealed class KZ_SingleIDCountCondition(int singleID, int count) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        battleChar.GetSingleIDCount(singleID) >= count;
}
