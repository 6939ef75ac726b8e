/*
 * Asks which elements and how many races the party has. The answers come from the battleMain of
 * the combatant, whose own element and race aren't looked at. Each test first has battleMain build
 * its list of members' elements or races, then reads it.
 */
namespace Lanterns.Logic;

/// <summary>Conditions for the members of the party.</summary>
internal static class TeamConditions
{
    /// <summary>
    /// The element keys ignore their value, so even 0 asks for the combination. Leave out the key
    /// if it isn't wanted.
    /// </summary>
    public static readonly DataKeys<KZ_SkillCondition> Keys = new()
    {
        { "memberElementAll", static _ => new KZ_MemberElementAllCondition() },
        { "memberFireWaterWood", static _ => new KZ_MemberFireWaterWoodCondition() },
        { "memberLightDark", static _ => new KZ_MemberLightDarkCondition() },
        { "memberRaceCount", static value => new KZ_MemberRaceCountCondition(value.Int) },
    };

    /// <summary>All elements.</summary>
    public static ReadOnlySpan<KZ_Element> Elements =>
        [KZ_Element.ELE_FIRE, KZ_Element.ELE_WATER, KZ_Element.ELE_WOOD, KZ_Element.ELE_LIGHT, KZ_Element.ELE_DARK];

    /// <summary>The team has each of these elements, and no other.</summary>
    public static bool HasJust(KZ_BattleCharacterBaseClass battleChar, params ReadOnlySpan<KZ_Element> wanted)
    {
        // Must come before HaveMemberElement, which would otherwise answer from an older list.
        battleChar.battleMain.BuildMemberElementList();
        foreach (KZ_Element element in Elements)
        {
            // A missing wanted element fails as much as an extra one. For light and dark, a team
            // of light, dark and fire fails at fire: it has the element, but it isn't wanted.
            if (battleChar.battleMain.HaveMemberElement(element) != wanted.Contains(element))
            {
                return false;
            }
        }
        return true;
    }
}

/// <summary>
/// All elements are wanted, so the test fails only for a missing one.
/// </summary>
public sealed class KZ_MemberElementAllCondition : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        TeamConditions.HasJust(battleChar, TeamConditions.Elements);
}

public sealed class KZ_MemberFireWaterWoodCondition : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        TeamConditions.HasJust(battleChar, KZ_Element.ELE_FIRE, KZ_Element.ELE_WATER, KZ_Element.ELE_WOOD);
}

public sealed class KZ_MemberLightDarkCondition : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        TeamConditions.HasJust(battleChar, KZ_Element.ELE_LIGHT, KZ_Element.ELE_DARK);
}

public sealed class KZ_MemberRaceCountCondition(int raceCount) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar)
    {
        // Builds the list before it is counted. The number is a minimum: 3 also accepts a count of
        // 4.
        battleChar.battleMain.BuildMemberRaceList();
        return battleChar.battleMain.GetMemberRaceCount() >= raceCount;
    }
}
