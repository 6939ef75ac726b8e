/*
 * Reads a saved battle into objects of its own, leaving the running battle as it is.
 * ParseSnapshotJSONObject fills the simple values through a table of keys and hands combatants,
 * effects, ground and rewards to their own snapshot classes. IsOf then tells whether the result
 * fits a quest and whether the slots it checks are in range. Call it before using the section or
 * those slots as indexes, since parsing doesn't compare them with the quest or the board.
 */
namespace Lanterns.Logic;

/// <summary>
/// A saved battle: its combatants, effects and ground. The whole file is read before any of it is used, so that a damaged one
/// changes nothing.
/// </summary>
public sealed class KZ_BattleSnapshot
{
    /// <summary>
    /// Maps each key of the file to the field that it sets. Nested lists go through List, so each
    /// entry is read by the parser of its own class.
    /// </summary>
    private static readonly JsonFields<KZ_BattleSnapshot> Fields = new()
    {
        { "complete", static (battle, value) => battle.complete = value.Int },
        { "uploaded", static (battle, value) => battle.uploaded = value.Int },
        { "questID", static (battle, value) => battle.questID = value.Int },
        { "timestamp", static (battle, value) => battle.timestamp = value.Long },
        { "sectionIndex", static (battle, value) => battle.sectionIndex = value.Int },
        { "turnCount", static (battle, value) => battle.turnCount = value.Int },
        { "timePass", static (battle, value) => battle.timePass = value.Float },
        { "continueCount", static (battle, value) => battle.continueCount = value.Int },
        { "recordPlayerUID", static (battle, value) => battle.recordPlayerUID = value.Int },
        { "sectionTurnCount", static (battle, value) => battle.sectionTurnCount = value.Int },
        { "liveDefaultPlayerUID", static (battle, value) => battle.liveDefaultPlayerUID = value.Int },
        { "curParty", static (battle, value) => battle.curParty = value.Int },
        { "bossDamage", static (battle, value) => battle.bossDamage = value.Int },
        { "chainSuperFactor", static (battle, value) => battle.chainSuperFactor = value.Float },
        { "chainSkillCharID", static (battle, value) => battle.chainSkillCharIDList = value.Ints() },
        { "switches", static (battle, value) => battle.switches = value },
        { "weapons", static (battle, value) => battle.weapons = List(value, JX_WeaponData.Parse) },
        { "assist", static (battle, value) => battle.assist = ParseAssist(value) },
        { "playerSkill", static (battle, value) => battle.playerSkillList = List(value, KZ_SkillSnapshot.ParseJSONObject) },
        { "enemySkill", static (battle, value) => battle.enemySkillList = List(value, KZ_SkillSnapshot.ParseJSONObject) },
        { "team", static (battle, value) => battle.charList = List(value, KZ_CharSnapshot.ParseJSONObject) },
        { "enemy", static (battle, value) => battle.enemyList = List(value, KZ_CharSnapshot.ParseJSONObject) },
        {
            "playerTerrainStateLauncher", static (battle, value) =>
                battle.playerTerrainStateLauncherList = List(value, KZ_TerrainStateLauncherSnapshot.ParseJSONObject)
        },
        {
            "playerTerrainState", static (battle, value) =>
                battle.playerTerrainStateList = List(value, TerrainStateSnapshot.ParseJSONObject)
        },
        {
            "enemyTerrainState", static (battle, value) =>
                battle.enemyTerrainStateList = List(value, TerrainStateSnapshot.ParseJSONObject)
        },
    };

    public int complete;
    public int uploaded;
    public int questID;
    /// <summary>
    /// IsOf compares this with the timestamp of the quest to decide whether the save belongs to it.
    /// </summary>
    public long timestamp;
    /// <summary>
    /// Counts from 0. IsOf accepts it only below the number of sections in the quest: with 3
    /// sections, 0 to 2 pass and 3 fails.
    /// </summary>
    public int sectionIndex;
    public int turnCount;
    public float timePass;
    public int continueCount;
    public int recordPlayerUID;
    public int sectionTurnCount;
    public int liveDefaultPlayerUID;
    public int curParty;
    public int bossDamage;
    /// <summary>
    /// Starts at 1, the same neutral factor with which a battle starts.
    /// </summary>
    public float chainSuperFactor = 1;
    public List<int> chainSkillCharIDList = [];

    /// <summary>Those on which fights depend, except for those in the save file.</summary>
    public Json switches;

    /// <summary>What the crew carries.</summary>
    public List<JX_WeaponData> weapons = [];
    /// <summary>
    /// Stays null if the saved object has no UID, so check it before use.
    /// </summary>
    public KZ_AssistData? assist;
    public List<KZ_SkillSnapshot> playerSkillList = [];
    public List<KZ_SkillSnapshot> enemySkillList = [];
    /// <summary>
    /// The party. IsOf wants each slot to be valid and used once within this list; enemyList is
    /// checked separately, so both sides can use the same slot number.
    /// </summary>
    public List<KZ_CharSnapshot> charList = [];
    public List<KZ_CharSnapshot> enemyList = [];
    public List<KZ_TerrainStateLauncherSnapshot> playerTerrainStateLauncherList = [];
    public List<TerrainStateSnapshot> playerTerrainStateList = [];
    public List<TerrainStateSnapshot> enemyTerrainStateList = [];

    /// <summary>
    /// Read from the same JSON object as the rest, not from a nested one. It can only be set while
    /// the snapshot is being created.
    /// </summary>
    public GainsSnapshot Gains { get; private init; } = new();

    /// <summary>The whole file, for data that derived classes of <see cref="BattleField"/> have added.</summary>
    public Json json { get; private init; }

    /// <summary>
    /// The initializer runs first, so the rewards are parsed before the table fills the other
    /// fields. An exception in either step leaves the caller without a snapshot, and nothing in the
    /// battle has changed yet.
    /// </summary>
    public static KZ_BattleSnapshot ParseSnapshotJSONObject(Json json) =>
        Fields.Read(json, new() { json = json, Gains = GainsSnapshot.ParseJSONObject(json) });

    /// <summary>Whether it belongs to this quest, and all slots in it exist.</summary>
    public bool IsOf(KZ_QuestPrediction quest) =>
        timestamp == quest.timestamp && sectionIndex >= 0 && sectionIndex < quest.sectionList.Count &&
        IsSide(charList) && IsSide(enemyList) &&
        playerSkillList.Concat(enemySkillList).All(static effect => effect.IsSound) &&
        playerTerrainStateList.Concat(enemyTerrainStateList).All(static state => IsSlot(state.Slot));

    /// <summary>
    /// The cast turns a negative slot into a huge number, so one comparison checks both ends of the
    /// range: -1 becomes 4294967295 and fails, as does MAX_BATTLE_SLOT itself.
    /// </summary>
    internal static bool IsSlot(int slot) => (uint)slot < KZ_BattleDefine.MAX_BATTLE_SLOT;

    /// <summary>
    /// Two combatants in one slot would compete for the same place. Slots 0, 1 and 1 give 2
    /// distinct values for 3 combatants, so the side is refused. An empty side passes.
    /// </summary>
    private static bool IsSide(List<KZ_CharSnapshot> combatants) =>
        combatants.TrueForAll(static one => IsSlot(one.slot)) &&
        combatants.DistinctBy(static one => one.slot).Count() == combatants.Count;

    /// <summary>
    /// The spread runs the parser on all entries at once, so a damaged entry fails here and not
    /// later when the list is used.
    /// </summary>
    private static List<T> List<T>(Json json, Func<Json, T> read) => [.. json.Objects.Select(read)];

    /// <summary>Null if the object is empty.</summary>
    private static KZ_AssistData? ParseAssist(Json json)
    {
        // The UID decides whether there is an assistant. An empty object must give null, or the
        // battle would seem to have one with default data.
        if (!json["UID"].Exists)
        {
            return null;
        }
        var assist = new KZ_AssistData { @friend = json["friend"].Flag };
        assist.data.UID = json["UID"].Int;
        // Both characters already exist inside the new object and are filled in place.
        assist.data.leaderChar.ParseJSONObject(json["leaderChar"]);
        assist.leaderChar2.ParseJSONObject(json["leaderChar2"]);
        return assist;
    }
}
