namespace Lanterns.Logic;

public enum KZ_AbilityApplyType
{
    ALWAYS = 1,

    /// <summary>While its owner strikes.</summary>
    ATTACK = 2,

    /// <summary>While its owner is struck.</summary>
    DEFENCE = 3,
}

/// <summary>What a character can do without being told to.</summary>
public abstract class KZ_AbilityBaseDefine
{
    public int ID;

    /// <summary>In percent; rolled each time.</summary>
    public float rate = 100;
    public KZ_AbilityApplyType applyType = KZ_AbilityApplyType.ALWAYS;

    /// <summary>The item that it brings into battle, and the one that it brings beside another's.</summary>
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
