namespace Lanterns.Logic;

/// <summary>One thing that an enemy may do, and when.</summary>
public sealed class KZ_ActionRate
{
    /// <summary>What an enemy does that has no choice.</summary>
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

    /// <summary>It may be done while the enemy has between so much and so much life, in percent.</summary>
    public float triggerHPAbove;
    public float triggerHPUnder = 100;

    /// <summary>Its weight among what may be done.</summary>
    public float triggerRate;
    public int skillID;

    /// <summary>1: the enemy gathers strength in place of acting.</summary>
    public int charge;
    public int terrainStateID;

    /// <summary>Its place in the list.</summary>
    public int uid;

    /// <summary>How many actions, and how many turns, must pass before it is done again.</summary>
    public int cooldownActionCount;
    public int cooldownTurnCount;

    /// <summary>How often one enemy may do it; 0: without limit.</summary>
    public int sectionMax;
    public int startTurn;
    public int startAliveTurn;

    /// <summary>Only as this action within a turn; 0: any.</summary>
    public int move;

    /// <summary>The label of what must follow; 0: anything.</summary>
    public int next;
    public int label;
    public KZ_BattleSpeech? speechBefore;
    public KZ_BattleSpeech? speechAfter;
    public KZ_EnemySpawn? spawn;

    public static List<KZ_ActionRate> ParseJSONArray(Json list) =>
        [.. list.Objects.Select(static (item, i) => Fields.Read(item, new() { uid = i }))];
}
