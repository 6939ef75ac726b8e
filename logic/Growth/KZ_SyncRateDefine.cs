/*
 * Holds one character's boost limits, read from a record of the "sync" array. ParseJSONObject
 * fills a new object through Fields, and KZ_SyncRateTable then stores it by charID. The table's
 * dummy is an object of this type that no record has filled, so for an unknown character the
 * numbers read as 0 and breakSkill is empty.
 */
namespace Lanterns.Logic;

/// <summary>A character's maximum boosts, and what each break of the limit adds.</summary>
public sealed class KZ_SyncRateDefine
{
    /// <summary>
    /// These names are the only link between the document and the fields: a new field needs an
    /// entry here, or it keeps its initial value. "breakSkill" replaces the whole list instead of
    /// adding to it.
    /// </summary>
    private static readonly JsonFields<KZ_SyncRateDefine> Fields = new()
    {
        { "charID", static (define, value) => define.charID = value.Int },
        { "maxAddHp", static (define, value) => define.maxAddHp = value.Int },
        { "maxAddAtk", static (define, value) => define.maxAddAtk = value.Int },
        { "maxAddDef", static (define, value) => define.maxAddDef = value.Int },
        { "maxAddHel", static (define, value) => define.maxAddHel = value.Int },
        { "maxAddHp2", static (define, value) => define.maxAddHp2 = value.Int },
        { "maxAddAtk2", static (define, value) => define.maxAddAtk2 = value.Int },
        { "maxAddDef2", static (define, value) => define.maxAddDef2 = value.Int },
        { "maxAddHel2", static (define, value) => define.maxAddHel2 = value.Int },
        { "breakHp", static (define, value) => define.breakHp = value.Int },
        { "breakAtk", static (define, value) => define.breakAtk = value.Int },
        { "breakDef", static (define, value) => define.breakDef = value.Int },
        { "breakHel", static (define, value) => define.breakHel = value.Int },
        { "breakLimit", static (define, value) => define.breakLimit = value.Int },
        { "breakSkill", static (define, value) => define.breakSkill = value.Ints() },
    };

    public int charID;
    public int maxAddHp;
    public int maxAddAtk;
    public int maxAddDef;
    public int maxAddHel;
    public int maxAddHp2;
    public int maxAddAtk2;
    public int maxAddDef2;
    public int maxAddHel2;
    public int breakHp;
    public int breakAtk;
    public int breakDef;
    public int breakHel;
    public int breakLimit;

    /// <summary>The skills after the first break, the second and so on. Further breaks keep the last one.</summary>
    public List<int> breakSkill = [];

    /// <summary>
    /// Starts from a new object for each record, so that a member missing from one doesn't take its
    /// value from the record before.
    /// </summary>
    public static KZ_SyncRateDefine ParseJSONObject(Json json) => Fields.Read(json, new());
}
