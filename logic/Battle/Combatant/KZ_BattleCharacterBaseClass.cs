namespace Lanterns.Logic;

/// <summary>
/// A combatant, as all rules of a battle see it. Effects and conditions touch nothing else. Its live values are worked out
/// again from <see cref="baseAttr"/> and all effects after each change.
/// </summary>
public abstract partial class KZ_BattleCharacterBaseClass : Component
{
    public KZ_Side selfSide = KZ_Side.PLAYER_SIDE;
    public KZ_Side oppSide = KZ_Side.ENEMY_SIDE;

    /// <summary>Whom its present action is for.</summary>
    public KZ_Side m_actionSide = KZ_Side.ENEMY_SIDE;
    public int selfSlotID;
    public bool isLeader;

    /// <summary>Lent by another player.</summary>
    public bool isAssist;
    public KZ_BattleMainBaseClass battleMain = null!;
    public KZ_CharacterDefine charDefine = null!;

    /// <summary>Only enemies have these two.</summary>
    public KZ_EnemyDefine? enemyDefine;
    public KZ_EnemyConfig? enemyConfig;

    /// <summary>0 for enemies.</summary>
    public int UID;
    public int charID;
    public int level;
    public int terrainSkillID;
    public int terrainSkillLevel;

    /// <summary>What its second action does when no other skill is named.</summary>
    public int action2SkillID;
    public KZ_UnitType type1;
    public KZ_Element element1;
    public int race;
    public int race2;

    public KZ_Attribute baseAttr { get; } = new();

    public KZ_AbilityFactor abilityFactor { get; } = new();

    /// <summary>What its present action does to all targets together.</summary>
    public float curActionTotalDamage;
    public int hpBeforeAction;

    /// <summary>The character that called it.</summary>
    public int motherCharID;
    public int aliveTurn = 1;
    public int accumulatedPoison;

    /// <summary>What was dealt to it this turn, for <see cref="SetExcessDamageProtect"/>.</summary>
    public float totalUnprotectedDamage;
    public float lastSuppressedDamage;

    public KZ_CharacterState state = KZ_CharacterState.CHAR_WAIT;

    /// <summary>The next blow is stronger, and those until then hurt less.</summary>
    public bool isCharge;

    /// <summary>Paralysed, stunned or asleep.</summary>
    public bool IsNoActionState => (buffState & KZ_Modifier.NO_ACTION) != 0;

    public float GetElementPower(KZ_BattleCharacterBaseClass target) => KZ_ElementPower.power(element1, target.element1);
}
