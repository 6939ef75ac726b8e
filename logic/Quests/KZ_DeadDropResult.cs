/*
 * Holds what a defeated enemy gives, read from JSON or drawn by KZ_QuestDefine.GenerateDeadDrop.
 * KZ_EnemyConfig parses one for deadDrop and one for overkillDrop, each null when the value is no
 * object. A draw that gives nothing still yields an object, with 0 in its fields.
 */
namespace Lanterns.Logic;

/// <summary>What one enemy leaves, as the server has decided.</summary>
public sealed class KZ_DeadDropResult
{
    private static readonly JsonFields<KZ_DeadDropResult> Fields = new()
    {
        { "treasure", static (drop, value) => drop.treasure = value.Int },
        { "eggID", static (drop, value) => drop.eggID = value.Int },
        { "eggLevel", static (drop, value) => drop.eggLevel = value.Int },
        { "eggSync", static (drop, value) => drop.eggSync = value.Int },
        { "itemID", static (drop, value) => drop.itemID = value.Int },
        { "itemCount", static (drop, value) => drop.itemCount = value.Int },
        { "point", static (drop, value) => drop.point = value.Int },
        { "exGachaTicketID", static (drop, value) => drop.exGachaTicketID = value.Int },
        { "overkillID", static (drop, value) => drop.overkillID = value.Int },
        { "deadDropID", static (drop, value) => drop.deadDropID = value.Int },
    };

    public int treasure;
    public int eggID;
    public int eggLevel;
    public int eggSync;
    public int itemID;
    public int itemCount;
    /// <summary>
    /// GenerateDeadDrop leaves this and the fields after it at 0; they are filled from JSON.
    /// </summary>
    public int point;
    public int exGachaTicketID;
    public int overkillID;
    public int deadDropID;

    /// <summary>None when there is no object.</summary>
    public static KZ_DeadDropResult? ParseJSONObject(Json json) => json.IsObject ? Fields.Read(json, new()) : null;
}
