/*
 * Maps each character's ID to its values per level, which KZ_LevelDefine reads from the
 * character's group.
 */
using System.Text.Json;

namespace Lanterns.Logic;

/// <summary>The values of all characters at each level.</summary>
public sealed class KZ_LevelTable : PackedTable<KZ_LevelTable>
{
    public Dictionary<int, KZ_LevelDefine> levelTable { get; } = [];

    /// <summary>For characters without data.</summary>
    public KZ_LevelDefine emptyTable { get; } = new();

    public override string NAME => "KZ_AllCharLevel";

    protected override bool CanLoad => KZ_CharacterTable.Instance.loaded;

    /// <summary>
    /// An unknown character gives a warning and the shared emptyTable, in which all values are 0,
    /// so callers needn't check for null.
    /// </summary>
    public KZ_LevelDefine GetLevelTable(int charID) =>
        Found(levelTable, charID, "ERROR: Fail to get KZ_LevelDefine CharID:{0}", KZ_Log.Warning) ?? emptyTable;

    protected override void Clear() => levelTable.Clear();

    protected override void ParseGroup(int id, ref Utf8JsonReader group)
    {
        if (id < 1)
        {
            return;
        }
        if (!levelTable.TryAdd(id, new()))
        {
            KZ_Log.Error($"levelTable : ID={id}alreadys exists");
        }
        // Also runs for an ID that was there already. The rows are then read into the existing
        // object: values given again replace the old ones, and the other levels stay.
        levelTable[id].ParseJSONArray(ref group);
    }
}
