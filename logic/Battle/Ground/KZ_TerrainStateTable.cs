namespace Lanterns.Logic;

/// <summary>All states of the ground.</summary>
public sealed class KZ_TerrainStateTable : MasterTable<KZ_TerrainStateTable>
{
    public Dictionary<int, KZ_TerrainStateDefine> dataMap { get; } = [];

    /// <summary>Covers nothing.</summary>
    public KZ_TerrainStateDefine emptyTerrainState { get; } = new();

    public override string NAME => "KZ_TerrainState";

    public KZ_TerrainStateDefine Find(int skillID)
    {
        if (dataMap.TryGetValue(skillID, out KZ_TerrainStateDefine? define))
        {
            return define;
        }
        KZ_Log.Error("ERROR: GetTerrainStateDefine: skillID not exist:" + skillID);
        return emptyTerrainState;
    }

    protected override void Clear() => dataMap.Clear();

    protected override void Parse(Json document)
    {
        foreach (Json json in document.Members.SelectMany(static list => list.Value.Items).Where(static item => item.IsObject))
        {
            KZ_TerrainStateDefine define = KZ_TerrainStateDefine.ParseJSONObject(json);
            if (define.ID > 0 && !dataMap.TryAdd(define.ID, define))
            {
                KZ_Log.Log($"KZ_TerrainStateTable : ID={define.ID}alreadys exists");
            }
        }
    }
}
