/*
 * Loads the boost limits by character; Find falls back to a shared dummy instead of null.
 */
namespace Lanterns.Logic;

public sealed class KZ_SyncRateTable : MasterTable<KZ_SyncRateTable>
{
    public Dictionary<int, KZ_SyncRateDefine> dataList { get; } = [];

    /// <summary>
    /// Handed out for every unknown character, so callers must only read it.
    /// </summary>
    public KZ_SyncRateDefine dummy { get; } = new();

    public override string NAME => "KZ_SyncRateDefine";

    public KZ_SyncRateDefine Find(int charID) => Found(dataList, charID, "KZ_SyncRateDefine: char {0} not find !") ?? dummy;

    protected override void Clear() => dataList.Clear();

    protected override void Parse(Json document)
    {
        foreach (Json item in document["sync"].Items)
        {
            KZ_SyncRateDefine define = KZ_SyncRateDefine.ParseJSONObject(item);
            // Add throws on a repeated charID, so each character may have just one record.
            dataList.Add(define.charID, define);
        }
    }
}
