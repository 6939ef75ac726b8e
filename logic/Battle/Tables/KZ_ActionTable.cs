using System.Text.Json;

namespace Lanterns.Logic;

/// <summary>The actions of all characters in battle.</summary>
public sealed class KZ_ActionTable : PackedTable<KZ_ActionTable>
{
    private static readonly JsonRows<KZ_ActionTable> Group = new()
    {
        { "action", static (table, ref value) => table.ReadActions(ref value) },
    };

    /// <summary>See <see cref="GetKey"/>.</summary>
    public Dictionary<int, KZ_ActionDefine> actionMap { get; } = [];

    public override string NAME => "KZ_AllActionDefine";

    protected override bool LoadsByItself => false;

    protected override bool CanLoad => KZ_LevelTable.Instance.loaded && KZ_CharacterTable.Instance.loaded;

    public static int GetKey(int battleCharID, int actionID) => (battleCharID * 100) + actionID;

    /// <summary>Null if there is no such action.</summary>
    public KZ_ActionDefine? GetAction(int battleCharID, int actionID) =>
        actionMap.GetValueOrDefault(GetKey(battleCharID, actionID));

    /// <summary>The same, but some characters use another one's actions.</summary>
    public KZ_ActionDefine? ActionOf(KZ_CharacterDefine who, int actionID) =>
        GetAction(KZ_CharacterTable.Instance.ResolveActionAlias(who), actionID);

    protected override void Clear() => actionMap.Clear();

    /// <summary>The number of the group doesn't matter: each action contains the ID of its character.</summary>
    protected override void ParseGroup(int id, ref Utf8JsonReader group) => Group.Read(ref group, this);

    private void ReadActions(ref Utf8JsonReader list)
    {
        foreach (KZ_ActionDefine action in KZ_ActionDefine.ParseJSONArray(ref list))
        {
            if (action.charID >= 1 && action.actionID >= 1)
            {
                actionMap[GetKey(action.charID, action.actionID)] = action;
            }
        }
    }
}
