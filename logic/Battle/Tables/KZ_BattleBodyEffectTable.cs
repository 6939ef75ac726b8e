/*
 * Maps a character's ID to its list of body effects, filled group by group from packed JSON. It
 * can load only after the character and level tables. An unknown ID gives a warning and the shared
 * emptyTable, so anything added to that would appear for all unknown IDs.
 */
using System.Text.Json;

namespace Lanterns.Logic;

/// <summary>The effects for the bodies of all characters.</summary>
public sealed class KZ_BattleBodyEffectTable : PackedTable<KZ_BattleBodyEffectTable>
{
    public Dictionary<int, KZ_BattleBodyEffectList> effectTable { get; } = [];

    public KZ_BattleBodyEffectList emptyTable { get; } = new();

    public override string NAME => "KZ_AllBodyEffect";

    protected override bool LoadsByItself => false;

    protected override bool CanLoad => KZ_CharacterTable.Instance.loaded && KZ_LevelTable.Instance.loaded;

    public KZ_BattleBodyEffectList GetEffectTable(int battleCharID) =>
        Found(effectTable, battleCharID, "ERROR: Fail to get effectTable Battle CharID:{0}", KZ_Log.Warning) ?? emptyTable;

    protected override void Clear() => effectTable.Clear();

    protected override void ParseGroup(int id, ref Utf8JsonReader group)
    {
        // 0 is allowed because that group holds the effects for all characters.
        if (id >= 0 && group.TokenType == JsonTokenType.StartObject)
        {
            effectTable[id] = KZ_BattleBodyEffectList.ParseJSONObject(id, ref group);
        }
    }
}
