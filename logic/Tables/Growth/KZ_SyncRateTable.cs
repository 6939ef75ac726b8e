namespace Lanterns.Logic;

public sealed class KZ_SyncRateTable : MasterTable<KZ_SyncRateTable>
{
    public Dictionary<int, KZ_SyncRateDefine> dataList { get; } = [];

    public KZ_SyncRateDefine dummy { get; } = new();

    public override string NAME => "KZ_SyncRateDefine";

    public KZ_SyncRateDefine Find(int charID)
    {
        if (dataList.TryGetValue(charID, out KZ_SyncRateDefine? define))
        {
            return define;
        }
        KZ_Log.Log($"KZ_SyncRateDefine: char {charID} not find !");
        return dummy;
    }

    protected override void Clear() => dataList.Clear();

    protected override void Parse(Json document)
    {
        foreach (Json item in document["sync"].Items)
        {
            KZ_SyncRateDefine define = KZ_SyncRateDefine.ParseJSONObject(item);
            dataList.Add(define.charID, define);
        }
    }
}
