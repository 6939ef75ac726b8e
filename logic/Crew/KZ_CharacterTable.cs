namespace Lanterns.Logic;

/// <summary>All characters of the game.</summary>
public sealed partial class KZ_CharacterTable : MasterTable<KZ_CharacterTable>
{
    public const int ALIAS_MAX_RESOLVE_LEVEL = 5;

    /// <summary>Walked in the order of their ids.</summary>
    public SortedList<int, KZ_CharacterDefine> characterTable { get; } = [];

    /// <summary>What an unknown id gives.</summary>
    public KZ_CharacterDefine emptyCharDefine { get; } = new();

    public override string NAME => "KZ_CharacterDefine";

    public KZ_CharacterDefine GetCharDefine(int charID) =>
        Found(characterTable, charID, "ERROR: Fail to get charDefine CharID:{0}", KZ_Log.Warning) ?? emptyCharDefine;

    public SortedList<int, KZ_CharacterDefine> GetCharacterTable() => characterTable;

    public void SetCharacterDefine(int charID, KZ_CharacterDefine define) => characterTable[charID] = define;

    protected override void Clear() => characterTable.Clear();

    protected override void Parse(Json document)
    {
        foreach (Json item in document.ObjectsOf("character"))
        {
            KZ_CharacterDefine define = KZ_CharacterDefine.ParseJSONObject(item);
            if (define.ID >= 1 && !characterTable.TryAdd(define.ID, define))
            {
                KZ_Log.Error($"characterTable : ID={define.ID}alreadys exists");
            }
        }
    }
}
