namespace Lanterns.Logic;

/// <summary>The moves of all characters in battle.</summary>
public sealed class KZ_ActionTable : MasterTable<KZ_ActionTable>
{
    /// <summary>See <see cref="GetKey"/>.</summary>
    public Dictionary<int, KZ_ActionDefine> actionMap { get; } = [];

    public override string NAME => "KZ_AllActionDefine";

    protected override bool IsPacked => true;

    protected override bool LoadsByItself => false;

    protected override bool CanLoad => KZ_LevelTable.Instance.loaded && KZ_CharacterTable.Instance.loaded;

    public static int GetKey(int battleCharID, int actionID) => (battleCharID * 100) + actionID;

    /// <summary>None for an unknown one.</summary>
    public KZ_ActionDefine? GetAction(int battleCharID, int actionID) =>
        actionMap.GetValueOrDefault(GetKey(battleCharID, actionID));

    protected override void Clear() => actionMap.Clear();

    protected override void Parse(Json document)
    {
        foreach ((string name, Json set) in document.Members)
        {
            Number(name);
            foreach (Json item in set.AllOf("action").SelectMany(static list => list.Items))
            {
                KZ_ActionDefine action = KZ_ActionDefine.ParseJSONObject(item);
                if (action.charID >= 1 && action.actionID >= 1)
                {
                    actionMap[GetKey(action.charID, action.actionID)] = action;
                }
            }
        }
    }
}
