namespace Lanterns.Logic;

/// <summary>
/// A battle as a file keeps it: who fights, under which effects, on what ground. It is read whole before anything of it is
/// used, so that a damaged file leaves a battle as it was.
/// </summary>
public sealed class KZ_BattleSnapshot
{
    private static readonly JsonFields<KZ_BattleSnapshot> Fields = new()
    {
        { "complete", static (battle, value) => battle.complete = value.Int },
        { "uploaded", static (battle, value) => battle.uploaded = value.Int },
        { "questID", static (battle, value) => battle.questID = value.Int },
        { "timestamp", static (battle, value) => battle.timestamp = value.Int },
        { "sectionIndex", static (battle, value) => battle.sectionIndex = value.Int },
        { "turnCount", static (battle, value) => battle.turnCount = value.Int },
        { "sectionTurnCount", static (battle, value) => battle.sectionTurnCount = value.Int },
        { "timePass", static (battle, value) => battle.timePass = value.Float },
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
    public int timestamp;
    public int sectionIndex;
    public int turnCount;
    public int sectionTurnCount;
    public float timePass;
    public List<KZ_SkillSnapshot> playerSkillList = [];
    public List<KZ_SkillSnapshot> enemySkillList = [];
    public List<KZ_CharSnapshot> charList = [];
    public List<KZ_CharSnapshot> enemyList = [];
    public List<KZ_TerrainStateLauncherSnapshot> playerTerrainStateLauncherList = [];
    public List<TerrainStateSnapshot> playerTerrainStateList = [];
    public List<TerrainStateSnapshot> enemyTerrainStateList = [];

    public static KZ_BattleSnapshot ParseSnapshotJSONObject(Json json) => Fields.Read(json, new());

    private static List<T> List<T>(Json json, Func<Json, T> read) => [.. json.Objects.Select(read)];
}
