namespace Lanterns.Logic;

/// <summary>All states of the ground.</summary>
public sealed class KZ_TerrainStateTable : MasterTable<KZ_TerrainStateTable>
{
    public Dictionary<int, KZ_TerrainStateDefine> dataMap { get; } = [];

    /// <summary>Has no effect.</summary>
    public KZ_TerrainStateDefine emptyTerrainState { get; } = new();

    public override string NAME => "KZ_TerrainState";

    public KZ_TerrainStateDefine Find(int skillID) =>
        Found(dataMap, skillID, "ERROR: GetTerrainStateDefine: skillID not exist:{0}", KZ_Log.Error) ?? emptyTerrainState;

    protected override void Clear() => dataMap.Clear();

    protected override void Parse(Json document) =>
        AddAll(dataMap, document, KZ_TerrainStateDefine.ParseJSONObject, static define => define.ID);
}
