/*
 * Holds the data of a battle effect and tests whether a character qualifies for it. Derived
 * records such as KZ_ItemDefine build their own field list on top of Shared and turn words into
 * enum values with TypeOf and TargetOf. Conditions come in pairs of lists, one where all must hold
 * and one where any will do; each has its own check, and combining the results is left to the
 * caller.
 */
namespace Lanterns.Logic;

/// <summary>What every effect in a battle has in common, whether a skill, an item or the ground brings it.</summary>
public class KZ_SupportDefine
{
    public int ID;
    /// <summary>
    /// Stays unless a record names another type; KZ_ItemDefine starts with HEAL instead.
    /// </summary>
    public KZ_SkillType skillType = KZ_SkillType.ATTACK;

    /// <summary>0 when it isn't set.</summary>
    public KZ_SkillTargetType targetType;

    /// <summary>0: no limit.</summary>
    public int maxTurn;
    /// <summary>
    /// Stays FOREVER when a record has neither "turn" nor "apply".
    /// </summary>
    public KZ_SkillApplyType applyType = KZ_SkillApplyType.FOREVER;

    /// <summary>The number that its description shows.</summary>
    public float displayValue;

    /// <summary>What it does.</summary>
    public ModifierLists Modifiers { get; } = new();

    public List<KZ_Modifier> alwaysModifierList => Modifiers.Always;

    public List<KZ_Modifier> turnModifierList => Modifiers.Turn;

    public List<KZ_Modifier> sectionModifierList => Modifiers.Section;

    public List<KZ_Modifier> onceModifierList => Modifiers.Once;

    /// <summary>Tests of whom it acts on.</summary>
    public List<KZ_SkillCondition> targetCondition { get; } = [];

    public List<KZ_SkillCondition> targetOrCondition { get; } = [];

    /// <summary>Tests that are made once, before somebody gets it.</summary>
    public List<KZ_SkillCondition> firstCheckCondition { get; } = [];

    public List<KZ_SkillCondition> firstCheckOrCondition { get; } = [];

    public bool CheckTargetCondition(KZ_BattleCharacterBaseClass targetChar) => targetCondition.AllHold(targetChar);

    public bool CheckTargetOrCondition(KZ_BattleCharacterBaseClass targetChar) => targetOrCondition.AnyHolds(targetChar);

    public bool CheckFirstCheckCondition(KZ_BattleCharacterBaseClass targetChar) => firstCheckCondition.AllHold(targetChar);

    public bool CheckFirstCheckOrCondition(KZ_BattleCharacterBaseClass targetChar) => firstCheckOrCondition.AnyHolds(targetChar);

    public bool HaveModifier() => !Modifiers.IsEmpty;

    /// <summary>
    /// Changes only the number. Unlike "turn" in a record, it leaves applyType as it is.
    /// </summary>
    public void SetMaxTurn(int _maxTurn) => maxTurn = _maxTurn;

    /// <summary>What all kinds of records say in the same words.</summary>
    private protected static IEnumerable<(string Name, Action<T, Json> Set)> Shared<T>()
        where T : KZ_SupportDefine =>
    [
        ("id", static (define, value) => define.ID = value.Int),
        ("condition", static (define, value) => define.targetCondition.Read(value)),
        ("conditionOr", static (define, value) => define.targetOrCondition.ReadAll(value)),
        ("modifier", static (define, value) => define.Modifiers.AddAll(value)),
        ("turn", static (define, value) => (define.maxTurn, define.applyType) = (value.Int, KZ_SkillApplyType.TURN)),
        ("apply", static (define, value) => define.applyType = ApplyTypeOf(value.Text)),
    ];

    private protected static KZ_SkillType? TypeOf(string? text) => text?.ToLowerInvariant() switch
    {
        "attack" => KZ_SkillType.ATTACK,
        "heal" => KZ_SkillType.HEAL,
        "support" => KZ_SkillType.SUPPORT,
        "leader" => KZ_SkillType.LEADER,
        "terrain" => KZ_SkillType.TERRAIN,
        "player" => KZ_SkillType.PLAYER,
        _ => null,
    };

    /// <summary>
    /// Words are matched without separators: "allEnemy" gives ALL_ENEMY, "all_enemy" gives null.
    /// </summary>
    private protected static KZ_SkillTargetType? TargetOf(string? text) => text?.ToLowerInvariant() switch
    {
        "self" => KZ_SkillTargetType.SELF,
        "ally" => KZ_SkillTargetType.ALLY,
        "team" => KZ_SkillTargetType.TEAM,
        "enemy" => KZ_SkillTargetType.ENEMY,
        "allenemy" => KZ_SkillTargetType.ALL_ENEMY,
        "teamexcludeself" => KZ_SkillTargetType.TEAM_EXCLUDE_SELF,
        "environment" => KZ_SkillTargetType.ENVIRONMENT,
        _ => null,
    };

    /// <summary>
    /// Gives FOREVER rather than null for a missing or unknown word, so "apply" overwrites whatever
    /// "turn" has set. If "turn": 3 is read before "apply": "once", the result is ONCE with maxTurn
    /// 3; read the other way round, it is TURN.
    /// </summary>
    private static KZ_SkillApplyType ApplyTypeOf(string? text) => text?.ToLowerInvariant() switch
    {
        "once" => KZ_SkillApplyType.ONCE,
        "turn" => KZ_SkillApplyType.TURN,
        _ => KZ_SkillApplyType.FOREVER,
    };
}
