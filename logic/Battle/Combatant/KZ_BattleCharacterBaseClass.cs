namespace Lanterns.Logic;

/// <summary>
/// A combatant, as effects and conditions see it. After each change, its current values are calculated again from
/// <see cref="baseAttr"/> and all effects.
/// </summary>
public abstract partial class KZ_BattleCharacterBaseClass : Component
{
    public KZ_Side selfSide = KZ_Side.PLAYER_SIDE;
    public KZ_Side oppSide = KZ_Side.ENEMY_SIDE;

    /// <summary>The side at which its current action is aimed.</summary>
    public KZ_Side m_actionSide = KZ_Side.ENEMY_SIDE;
    public int selfSlotID;
    public bool isLeader;

    /// <summary>Another player's character, which assists in this battle.</summary>
    public bool isAssist;
    public KZ_BattleMainBaseClass battleMain = null!;
    public KZ_CharacterDefine charDefine = null!;

    /// <summary>Only enemies have these.</summary>
    public KZ_EnemyDefine? enemyDefine;
    public KZ_EnemyConfig? enemyConfig;

    /// <summary>0 for enemies.</summary>
    public int UID;
    public int charID;
    public int level;
    public int terrainSkillID;
    public int terrainSkillLevel;

    /// <summary>The skill of its second action, unless another one is chosen.</summary>
    public int action2SkillID;
    public KZ_UnitType type1;
    public KZ_Element element1;
    public int race;
    public int race2;

    public KZ_Attribute baseAttr { get; } = new();

    public KZ_AbilityFactor abilityFactor { get; } = new();

    /// <summary>The damage of its current action to all targets together.</summary>
    public float curActionTotalDamage;
    public int hpBeforeAction;

    /// <summary>The character that summoned it.</summary>
    public int motherCharID;
    public int aliveTurn = 1;
    public int accumulatedPoison;

    /// <summary>The damage that it was dealt this turn, for <see cref="SetExcessDamageProtect"/>.</summary>
    public float totalUnprotectedDamage;
    public float lastSuppressedDamage;

    public KZ_CharacterState state = KZ_CharacterState.CHAR_WAIT;

    /// <summary>Its next attack is stronger, and it takes less damage until then.</summary>
    public bool isCharge;

    /// <summary>Paralysed, stunned or asleep.</summary>
    public bool IsNoActionState => (buffState & KZ_Modifier.NO_ACTION) != 0;

    public float GetElementPower(KZ_BattleCharacterBaseClass target) => KZ_ElementPower.power(element1, target.element1);
}
