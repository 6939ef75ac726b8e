namespace Lanterns.Logic;

public enum KZ_AbilityApplyType
{
    ALWAYS = 1,

    /// <summary>While its owner attacks.</summary>
    ATTACK = 2,

    /// <summary>While its owner is attacked.</summary>
    DEFENCE = 3,
}

/// <summary>An ability: something that a character does without an order.</summary>
public abstract class KZ_AbilityBaseDefine
{
    public int ID;

    /// <summary>The chance that it works, in percent. Rolled each time.</summary>
    public float rate = 100;
    public KZ_AbilityApplyType applyType = KZ_AbilityApplyType.ALWAYS;

    /// <summary>The item that it brings into battle, and the one instead of it if the assistant also brings items.</summary>
    public JX_IDCount item = new();
    public JX_IDCount itemEx = new();

    public ModifierLists Modifiers { get; } = new();

    public List<KZ_Modifier> alwaysModifierList => Modifiers.Always;

    public List<KZ_Modifier> turnModifierList => Modifiers.Turn;

    public List<KZ_Modifier> sectionModifierList => Modifiers.Section;

    public List<KZ_Modifier> onceModifierList => Modifiers.Once;

    public abstract bool ConditionValid(KZ_BattleCharacterBaseClass selfChar, KZ_BattleCharacterBaseClass targetChar);

    public bool CheckRate() => Chance.Roll(rate);
}
