namespace Lanterns.Logic;

/// <summary>An item that was used in battle.</summary>
public sealed class KZ_ItemInstance : KZ_SupportInstance
{
    public KZ_ItemInstance(int itemID)
        : base(KZ_SupportInstanceType.KZ_ITEM_INSTANCE, itemID, KZ_ItemDataDefine.Instance.Find(itemID) ?? KZ_ItemDefine.dummy)
    {
        if (itemID < 1)
        {
            KZ_Log.Error("ERROR: new KZ_ItemInstance:  itemID: " + itemID);
        }
    }

    public override int GetSingleID() => ID;

    public override int GetSingleIDMaxCount() => 1;
}
