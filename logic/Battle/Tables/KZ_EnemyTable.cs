/*
 * Holds each enemy by character and level, along with the death drops, action rates and action
 * counts that the enemies of a character share. ParseGroup takes the group of one character and
 * files its records in four maps, which all use the key from GetKey. Link then replaces the
 * numbers in the enemies with the records from those maps, so it needs the maps to be filled.
 * Battle code gets an enemy with GetEnemyDefine.
 */
using System.Text.Json;

namespace Lanterns.Logic;

/// <summary>The values, actions and drops of all enemies.</summary>
public sealed class KZ_EnemyTable : PackedTable<KZ_EnemyTable>
{
    /// <summary>
    /// The room for levels and record numbers within a character's keys. Character 12 at level 35
    /// has the key 12 * 1000 + 35 = 12035. The second number has to stay below 1000: 1005 for
    /// character 12 would give 13005, which is also number 5 of character 13.
    /// </summary>
    public const int CHAR_ID_KEY_OFFSET = 1000;

    public Dictionary<int, KZ_EnemyDefine> enemyMap { get; } = [];

    public Dictionary<int, KZ_DeadDropDefine> deadDropMap { get; } = [];

    public Dictionary<int, List<KZ_ActionRate>> actionRateMap { get; } = [];

    public Dictionary<int, List<KZ_ActionCount>> actionCountMap { get; } = [];

    /// <summary>
    /// One object for all enemies whose death drop isn't found, so a change to it would show in
    /// each of them. The same goes for emptyActionArray.
    /// </summary>
    public KZ_DeadDropDefine emptyDeadDrop { get; } = new();

    public List<KZ_ActionRate> emptyActionArray { get; } = [];

    public override string NAME => "KZ_AllEnemyDefine";

    protected override bool LoadsByItself => false;

    /// <summary>
    /// The hit drops have to be there first because KZ_EnemyDefine looks up their numbers while it
    /// is parsed. Too early, it would get the empty drop, and Link doesn't look again.
    /// </summary>
    protected override bool CanLoad =>
        KZ_CharacterTable.Instance.loaded && KZ_LevelTable.Instance.loaded && KZ_HitDropTable.Instance.loaded;

    /// <param name="second">a level, or the ID of a drop or a list of actions</param>
    public static int GetKey(int charID, int second) => second + (charID * CHAR_ID_KEY_OFFSET);

    /// <summary>Null if there is no such enemy.</summary>
    public KZ_EnemyDefine? GetEnemyDefine(int charID, int level)
    {
        // The level has to match exactly; there is no fallback to a lower one.
        KZ_EnemyDefine? enemy = enemyMap.GetValueOrDefault(GetKey(charID, level));
        if (enemy == null)
        {
            KZ_Log.Error($"ERROR: Fail to get KZ_EnemyDefine CharID:{charID}, level:{level}");
        }
        return enemy;
    }

    protected override void Clear()
    {
        enemyMap.Clear();
        deadDropMap.Clear();
        actionRateMap.Clear();
        actionCountMap.Clear();
    }

    protected override void ParseGroup(int id, ref Utf8JsonReader group)
    {
        if (id > 0)
        {
            ParseEnemyTable(id, group.Whole());
        }
    }

    /// <summary>Gives each enemy the drops and actions to which its IDs refer.</summary>
    protected override void Link()
    {
        foreach (KZ_EnemyDefine enemy in enemyMap.Values)
        {
            if (enemy.deadDropType > 0)
            {
                // An enemy with its own drop has the number 0 and keeps what was parsed.
                enemy.deadDrop = deadDropMap.GetValueOrDefault(GetKey(enemy.ID, enemy.deadDropType), emptyDeadDrop);
            }
            if (enemy.actionType > 0)
            {
                int key = GetKey(enemy.ID, enemy.actionType);
                enemy.actionArray = actionRateMap.GetValueOrDefault(key, emptyActionArray);
                // Unlike the actions, missing counts become null and not an empty list, so users
                // have to check for it.
                enemy.actionCountArray = actionCountMap.GetValueOrDefault(key);
            }
        }
    }

    private static void Add<T>(Dictionary<int, T> map, int charID, int second, T record, string what)
    {
        // The first record with a key stays and a later one is dropped with an error in the log.
        if (!map.TryAdd(GetKey(charID, second), record))
        {
            KZ_Log.Error($"ERROR: KZ_EnemyTable: {what} {second} of CharID:{charID} is there twice");
        }
    }

    private void ParseEnemyTable(int charID, Json group)
    {
        foreach (Json item in group.ObjectsOf("enemy"))
        {
            KZ_EnemyDefine enemy = KZ_EnemyDefine.ParseJSONObject(charID, item);
            Add(enemyMap, charID, enemy.level, enemy, "level");
        }
        foreach ((int number, Json drop) in Numbered(group, "deadDrop"))
        {
            Add(deadDropMap, charID, number, KZ_DeadDropDefine.ParseJSONObject(drop), "deadDrop");
        }
        foreach ((int number, Json lists) in Numbered(group, "action"))
        {
            // The two lists of a number are independent: if one isn't an array, just that one is
            // left out, and Link uses its fallback for it.
            if (lists["action"] is { IsArray: true } rates)
            {
                Add(actionRateMap, charID, number, KZ_ActionRate.ParseJSONArray(rates), "action");
            }
            if (lists["actionCount"] is { IsArray: true } counts)
            {
                Add(actionCountMap, charID, number, KZ_ActionCount.ParseJSONArray(counts), "actionCount");
            }
        }
    }
}
