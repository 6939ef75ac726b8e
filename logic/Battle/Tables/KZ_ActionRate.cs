namespace Lanterns.Logic;

/// <summary>An action that an enemy can choose, and its conditions.</summary>
public sealed class KZ_ActionRate
{
    /// <summary>Used if an enemy can't choose any of its actions.</summary>
    public static KZ_ActionRate defaultAction => Game.Own<KZ_ActionRate>();

    private static readonly JsonFields<KZ_ActionRate> Fields = new()
    {
        { "id", static (rate, value) => rate.actionID = value.Int },
        { "hpAbove", static (rate, value) => rate.triggerHPAbove = value.Float },
        { "hpUnder", static (rate, value) => rate.triggerHPUnder = value.Float },
        { "hp", static (rate, value) => rate.triggerHPUnder = value.Float },
        { "rate", static (rate, value) => rate.triggerRate = value.Float },
        { "skill", static (rate, value) => rate.skillID = value.Int },
        { "charge", static (rate, value) => rate.charge = value.Int },
        { "terrainState", static (rate, value) => rate.terrainStateID = value.Int },
        { "cooldown", static (rate, value) => rate.cooldownActionCount = value.Int },
        { "cooldownAction", static (rate, value) => rate.cooldownActionCount = value.Int },
        { "cooldownTurn", static (rate, value) => rate.cooldownTurnCount = value.Int },
        { "sectionMax", static (rate, value) => rate.sectionMax = value.Int },
        { "startTurn", static (rate, value) => rate.startTurn = value.Int },
        { "startAliveTurn", static (rate, value) => rate.startAliveTurn = value.Int },
        { "move", static (rate, value) => rate.move = value.Int },
        { "next", static (rate, value) => rate.next = value.Int },
        { "label", static (rate, value) => rate.label = value.Int },
        { "speechBefore", static (rate, value) => rate.speechBefore = KZ_BattleSpeech.ParseJSONObject(value) },
        { "speechAfter", static (rate, value) => rate.speechAfter = KZ_BattleSpeech.ParseJSONObject(value) },
        { "spawn", static (rate, value) => rate.spawn = KZ_EnemySpawn.ParseJSONObject(value) },
    };

    public int actionID = 1;

    /// <summary>The limits of the enemy's HP for this action, in percent.</summary>
    public float triggerHPAbove;
    public float triggerHPUnder = 100;

    /// <summary>Its weight among the possible actions.</summary>
    public float triggerRate;
    public int skillID;

    /// <summary>1: instead of acting, the enemy makes its next attack stronger.</summary>
    public int charge;
    public int terrainStateID;

    /// <summary>Its index in the list.</summary>
    public int uid;

    /// <summary>How many actions, and how many turns, must pass before the enemy can choose it again.</summary>
    public int cooldownActionCount;
    public int cooldownTurnCount;

    /// <summary>How often an enemy can choose it. 0: no limit.</summary>
    public int sectionMax;
    public int startTurn;
    public int startAliveTurn;

    /// <summary>Only for the enemy's first, second and so on action in a turn. 0: any.</summary>
    public int move;

    /// <summary>The label of the action that must follow. 0: any.</summary>
    public int next;
    public int label;
    public KZ_BattleSpeech? speechBefore;
    public KZ_BattleSpeech? speechAfter;
    public KZ_EnemySpawn? spawn;

    public static List<KZ_ActionRate> ParseJSONArray(Json list) =>
        [.. list.Objects.Select(static (item, i) => Fields.Read(item, new() { uid = i }))];
}
