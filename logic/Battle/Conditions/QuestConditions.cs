/*
 * Compares the ID of the current quest with numbers from the data. The combatant passed to IsValid
 * plays no part, so the answer is the same for all fighters. The ID is read from
 * KZ_QuestPrediction at each test, not while parsing.
 */
using static Lanterns.Logic.ConditionLists;

namespace Lanterns.Logic;

/// <summary>Conditions for the current quest.</summary>
internal static class QuestConditions
{
    /// <summary>
    /// Lists become one condition per number, so [7, 8] for questIDNot excludes both quests only
    /// where all conditions must hold.
    /// </summary>
    public static readonly DataKeys<KZ_SkillCondition> Keys = new()
    {
        { "questID", Each(static questID => new KZ_QuestIDCondition(questID)) },
        { "questIDBegin", static value => new KZ_QuestIDBeginCondition(value.Int) },
        { "questIDEnd", static value => new KZ_QuestIDEndCondition(value.Int) },
        { "questIDNot", Each(static questID => new KZ_QuestIDNotCondition(questID)) },
    };
}

public sealed class KZ_QuestIDCondition(int questID) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) => KZ_QuestPrediction.Instance.ID == questID;
}

/// <summary>
/// Includes the limit: 10 here and 20 for questIDEnd cover quests 10 to 20.
/// </summary>
public sealed class KZ_QuestIDBeginCondition(int questID) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) => KZ_QuestPrediction.Instance.ID >= questID;
}

public sealed class KZ_QuestIDEndCondition(int questID) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) => KZ_QuestPrediction.Instance.ID <= questID;
}

public sealed class KZ_QuestIDNotCondition(int questID) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) => KZ_QuestPrediction.Instance.ID != questID;
}
