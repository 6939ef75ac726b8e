/*
 * Decides whether an ability's conditions hold, and applies its effects to a fighter.
 * ConditionValid joins the checks of four lists, two for the owner and two for the other fighter.
 * The public Apply methods each hand one inherited modifier list to the private Apply. They look
 * at neither the conditions nor the rate, so a caller for whom these count must ask ConditionValid
 * and CheckRate beforehand.
 */
namespace Lanterns.Logic;

/// <summary>An ability with its conditions.</summary>
public sealed partial class KZ_AbilityDefine : KZ_AbilityBaseDefine
{
    /// <summary>Read from the data, but unused.</summary>
    public KZ_DamageOverride? damageOverride;

    /// <summary>Conditions for its owner.</summary>
    public List<KZ_SkillCondition> selfCondition { get; } = [];

    /// <summary>
    /// Tested with AnyHolds in addition to selfCondition, not in its place: ConditionValid needs
    /// both to pass.
    /// </summary>
    public List<KZ_SkillCondition> selfOrCondition { get; } = [];

    /// <summary>Conditions for the fighter whom the owner attacks, or who attacks the owner.</summary>
    public List<KZ_SkillCondition> targetCondition { get; } = [];

    public List<KZ_SkillCondition> targetOrCondition { get; } = [];

    /// <summary>
    /// Stops at the first check that fails, so the target isn't looked at when the owner's
    /// conditions don't hold.
    /// </summary>
    public override bool ConditionValid(KZ_BattleCharacterBaseClass selfChar, KZ_BattleCharacterBaseClass targetChar) =>
        CheckSourceCondition(selfChar) && CheckSourceOrCondition(selfChar) &&
        CheckTargetOrCondition(targetChar) && CheckTargetCondition(targetChar);

    public bool CheckSourceCondition(KZ_BattleCharacterBaseClass selfChar) => selfCondition.AllHold(selfChar);

    public bool CheckSourceOrCondition(KZ_BattleCharacterBaseClass selfChar) => selfOrCondition.AnyHolds(selfChar);

    public bool CheckTargetCondition(KZ_BattleCharacterBaseClass targetChar) => targetCondition.AllHold(targetChar);

    public bool CheckTargetOrCondition(KZ_BattleCharacterBaseClass targetChar) => targetOrCondition.AnyHolds(targetChar);

    public bool ApplyAlways(KZ_BattleCharacterBaseClass targetChar) => Apply(alwaysModifierList, targetChar);

    public bool ApplyAlways(KZ_BattleCharacterBaseClass targetChar, KZ_ModifierProcessOrder processOrder) =>
        Apply(alwaysModifierList, targetChar, processOrder);

    public bool ApplyOnce(KZ_BattleCharacterBaseClass targetChar) => Apply(onceModifierList, targetChar);

    public bool ApplyTurn(KZ_BattleCharacterBaseClass targetChar) => Apply(turnModifierList, targetChar);

    public bool ApplySection(KZ_BattleCharacterBaseClass targetChar) => Apply(sectionModifierList, targetChar);

    /// <param name="order">0: all effects, in any order</param>
    private static bool Apply(
        List<KZ_Modifier> modifiers, KZ_BattleCharacterBaseClass targetChar, KZ_ModifierProcessOrder order = 0)
    {
        bool any = false;
        foreach (KZ_Modifier modifier in modifiers)
        {
            // With modifiers of orders 1, 2 and 2, asking for 2 applies the last two, and asking
            // for 0 applies all three.
            if (order == 0 || modifier.processOrder == order)
            {
                // The fighter who receives the effect is also passed as the first argument; the
                // ability's owner isn't known here.
                modifier.Apply(targetChar, targetChar, 0);
                any = true;
            }
        }
        // True says that a modifier was applied, not that it changed anything; an empty list, or
        // one without the wanted order, gives false.
        return any;
    }
}
