/*
 * Loads the "item" records into a dictionary by ID, for lookups through Find.
 */
namespace Lanterns.Logic;

/// <summary>All items.</summary>
public sealed class KZ_ItemDataDefine : MasterTable<KZ_ItemDataDefine>
{
    public Dictionary<int, KZ_ItemDefine> itemList { get; } = [];

    public override string NAME => "KZ_ItemDefine";

    /// <summary>
    /// Gives the same object as Instance.
    /// </summary>
    public static KZ_ItemDataDefine GetInstance() => Instance;

    /// <summary>None for an unknown id.</summary>
    public KZ_ItemDefine? Find(int id) => Found(itemList, id, "item {0} not find !");

    protected override void Clear() => itemList.Clear();

    protected override void Parse(Json document)
    {
        foreach (Json json in document["item"].Objects)
        {
            KZ_ItemDefine item = KZ_ItemDefine.ParseJSONObject(json);
            // The first item with an ID stays. A repeated one is logged and dropped, and the load
            // goes on with the next record.
            if (!itemList.TryAdd(item.ID, item))
            {
                KZ_Log.Error("itemList Add ItemID " + item.ID);
            }
        }
    }
}
