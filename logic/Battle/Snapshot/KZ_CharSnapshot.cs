/*
 * Holds the state of one combatant between the save file and the battle. Write takes the values
 * from a live combatant, with extra ones for enemies, and ParseJSONObject reads them back into
 * plain fields. Restore puts part of them into a combatant that the caller has already created,
 * and calls RestoreLife for health and barrier. Identity values such as charID, level and slot are
 * not set by Restore.
 */
namespace Lanterns.Logic;

/// <summary>A combatant in a saved battle, without its effects.</summary>
public sealed class KZ_CharSnapshot
{
    /// <summary>
    /// The keys must match those in Write. The flags are written in some places as 1 or 0 and in
    /// others as a Boolean, and both are read through Flag.
    /// </summary>
    private static readonly JsonFields<KZ_CharSnapshot> Fields = new()
    {
        { "charID", static (one, value) => one.charID = value.Int },
        { "level", static (one, value) => one.level = value.Int },
        { "isLeader", static (one, value) => one.isLeader = value.Flag },
        { "isAssist", static (one, value) => one.isAssist = value.Flag },
        { "slot", static (one, value) => one.slot = value.Int },
        { "UID", static (one, value) => one.UID = value.Int },
        { "MaxHP", static (one, value) => one.MaxHP = value.Int },
        { "HP", static (one, value) => one.HP = value.Int },
        { "SP", static (one, value) => one.SP = value.Int },
        { "lying", static (one, value) => one.isLying = value.Flag },
        { "charge", static (one, value) => one.isCharge = value.Flag },
        { "normalAction", static (one, value) => one.normalAction = value.Int },
        { "normalSkill", static (one, value) => one.normalSkill = value.Int },
        { "mode", static (one, value) => one.mode = value.Int },
        { "barrier", static (one, value) => one.barrier = value.Int },
        { "barrierEffect", static (one, value) => one.barrierEffect = value.Int },
        { "motherCharID", static (one, value) => one.motherCharID = value.Int },
        { "aliveTurn", static (one, value) => one.aliveTurn = value.Int },
        { "accumulatedPoison", static (one, value) => one.accumulatedPoison = value.Int },
        { "isOverkill", static (one, value) => one.isOverkill = value.Flag },
        { "limitBuffState", static (one, value) => one.limitBuffState = (ulong)value.Long },
        { "limitBuffStateMaxCount", static (one, value) => one.limitBuffStateMaxCount = value.Int },
        { "limitBuffStateCurCount", static (one, value) => one.limitBuffStateCurCount = value.Int },
        { "haveSyncRateAbility", static (one, value) => one.haveSyncRateAbility = value.Flag },
        { "ability", static (one, value) => one.weaponabilityList = value.Ints() },
        {
            "actionRecordArray", static (one, value) => one.actionRecordArray =
                [.. value.Objects.Select(KZ_ActionRecord.ParseJSONObject)]
        },
        { "turnActionCount", static (one, value) => one.turnActionCount = value.Int },
        { "turnActionMax", static (one, value) => one.turnActionMax = value.Int },
        { "nextMove", static (one, value) => one.nextMove = value.Int },
    };

    public int charID;
    public int level;
    public bool isLeader;
    public bool isAssist;
    /// <summary>
    /// Starts outside the valid range, so a combatant that never gets a slot makes
    /// KZ_BattleSnapshot.IsOf return false.
    /// </summary>
    public int slot = -1;
    public int UID;
    public int MaxHP;
    public int HP;
    public int SP;

    /// <summary>It is dead, but its body hasn't disappeared yet, and will still leave its drops.</summary>
    public bool isLying;
    public bool isCharge;
    public int normalAction = 1;
    public int normalSkill;
    public int mode;
    public int barrier;
    public int barrierEffect = 1;
    public int motherCharID;
    public int aliveTurn = 1;
    public int accumulatedPoison;

    /// <summary>It was overkilled and has left the drops for that.</summary>
    public bool isOverkill;
    /// <summary>
    /// A set of bits that is saved as a signed number. With the top bit set, 9223372036854775808 is
    /// written as -9223372036854775808, and the cast back when reading gives the same bits again.
    /// </summary>
    public ulong limitBuffState;
    public int limitBuffStateMaxCount;
    /// <summary>
    /// Of the three limit values, this is the only one that Restore puts back.
    /// </summary>
    public int limitBuffStateCurCount;
    public bool haveSyncRateAbility;
    public List<int> weaponabilityList = [];
    /// <summary>
    /// Written for enemies only, as are turnActionCount, turnActionMax and nextMove.
    /// </summary>
    public KZ_ActionRecord[] actionRecordArray = [];
    public int turnActionCount;
    public int turnActionMax = 1;
    public int nextMove;

    public static KZ_CharSnapshot ParseJSONObject(Json json) => Fields.Read(json, new());

    /// <summary>
    /// Adds to the object that the caller has open in the writer. The effects on the combatant are
    /// not written here.
    /// </summary>
    public static void Write(JsonWriter writer, KZ_BattleCharacterClass one)
    {
        writer.Add("charID", one.charID).Add("level", one.level);
        // This flag and the next are written only when they are true, as false is what the fields
        // start with.
        if (one.isLeader)
        {
            writer.Add("isLeader", 1);
        }
        if (one.isAssist)
        {
            writer.Add("isAssist", 1);
        }
        writer
            .Add("slot", one.selfSlotID).Add("UID", one.UID).Add("MaxHP", one.MaxHP).Add("HP", one.HP).Add("SP", one.SP)
            .Add("charge", one.isCharge ? 1 : 0).Add("normalAction", one.normalAction).Add("normalSkill", one.normalSkill)
            .Add("mode", one.mode).Add("barrier", one.barrier).Add("barrierEffect", one.barrierEffect)
            .Add("motherCharID", one.motherCharID).Add("aliveTurn", one.aliveTurn)
            .Add("accumulatedPoison", one.accumulatedPoison).Add("isOverkill", one.isOverkill)
            .Add("limitBuffState", (long)one.limitBuffState)
            .Add("limitBuffStateMaxCount", one.limitBuffStateMaxCount)
            .Add("limitBuffStateCurCount", one.limitBuffStateCurCount).Add("haveSyncRateAbility", one.haveSyncRateAbility)
            .Array("ability", one.weaponabilityList);
        // The action records and turn counters are saved only for the enemy side, and so is the
        // mark for a body that is still lying there.
        if (one.selfSide == KZ_Side.ENEMY_SIDE)
        {
            // Dead but not yet gone. Without this mark, a restored enemy with no HP couldn't be
            // told from one whose body has already disappeared.
            if (!one.NotDead() && !one.IsDisappear())
            {
                writer.Add("lying", 1);
            }
            writer
                .Add("actionRecordSize", one.actionRecordSize)
                .Array("actionRecordArray", one.actionRecordArray, static (w, record) => w.Item(record.Write))
                .Add("turnActionCount", one.turnActionCount).Add("turnActionMax", one.turnActionMax)
                .Add("nextMove", one.nextMove);
        }
    }

    /// <summary>
    /// Restores a combatant. Values that follow from its effects, such as its mode, aren't restored here: they are calculated.
    /// </summary>
    public void Restore(KZ_BattleCharacterClass one)
    {
        (one.motherCharID, one.aliveTurn, one.accumulatedPoison) = (motherCharID, aliveTurn, accumulatedPoison);
        (one.isOverkill, one.limitBuffStateCurCount) = (isOverkill, limitBuffStateCurCount);
        one.haveSyncRateAbility = haveSyncRateAbility;
        // The list is refilled and not replaced, so the combatant keeps the same list object.
        one.weaponabilityList.Clear();
        one.weaponabilityList.AddRange(weaponabilityList);
        // Stops at the shorter of the two arrays. With 3 saved records and room for 2, the third
        // is dropped; with fewer saved records, the remaining elements stay as they are.
        for (int i = 0; i < Math.Min(actionRecordArray.Length, one.actionRecordArray.Length); i++)
        {
            one.actionRecordArray[i] = actionRecordArray[i];
        }
        (one.turnActionCount, one.turnActionMax, one.nextMove) = (turnActionCount, turnActionMax, nextMove);
        // Health has to be set before the check for death below, so that RestoreDead works on a
        // combatant that already has its saved values.
        RestoreLife(one);
        // Covers 0 and negative HP. The flag passes on whether the body is still lying there.
        if (HP < 1)
        {
            one.RestoreDead(isLying);
        }
    }

    /// <summary>
    /// Can also be called without the rest of Restore. It sets HP even when that is 0, but doesn't
    /// mark the combatant as dead; Restore does that.
    /// </summary>
    public void RestoreLife(KZ_BattleCharacterClass one)
    {
        (one.HP, one.SP, one.isCharge) = (HP, SP, isCharge);
        (one.barrier, one.barrierEffect) = (barrier, barrierEffect);
        // Must follow the assignment of HP, or it would run with the value from before the
        // restore.
        one.SyncTargetHP();
    }
}
