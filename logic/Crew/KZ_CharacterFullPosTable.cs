namespace Lanterns.Logic;

/// <summary>Where each character's full picture stands, in three sizes.</summary>
public sealed class KZ_CharacterFullPosTable : MasterTable<KZ_CharacterFullPosTable>
{
    /// <summary>From this version on a placement is a row of plain numbers.</summary>
    private const int VersionWithRows = 101;

    private bool wasFound;

    public int version { get; private set; }

    public Dictionary<int, KZ_CharPosDefine> PosTable { get; } = [];

    public Dictionary<int, KZ_CharPosDefine> PosMTable { get; } = [];

    public Dictionary<int, KZ_CharPosDefine> PosLTable { get; } = [];

    /// <summary>No readable document was found.</summary>
    public bool notExist => loaded && !wasFound;

    public override string NAME => "KZ_CharacterFullPosDefine";

    protected override bool IsPacked => true;

    protected override void Clear()
    {
        PosTable.Clear();
        PosMTable.Clear();
        PosLTable.Clear();
        wasFound = false;
    }

    protected override void Parse(Json document)
    {
        wasFound = true;
        version = document["Version"] is { Exists: true } number ? number.Int : version;
        Fill(PosTable, document["CharFullPos"]);
        Fill(PosMTable, document["CharFullMPos"]);
        Fill(PosLTable, document["CharFullLPos"]);
    }

    private void Fill(Dictionary<int, KZ_CharPosDefine> table, Json list)
    {
        foreach (Json item in list.Items)
        {
            KZ_CharPosDefine define =
                version >= VersionWithRows ? KZ_CharPosDefine.ParseRow(item) : KZ_CharPosDefine.ParseJSONObject(item);
            if (define.id >= 1 && !table.TryAdd(define.id, define))
            {
                KZ_Log.Error($"ERROR: File : {NAME} ID: {define.id} is there twice");
            }
        }
    }
}
