namespace Lanterns.App;

/// <summary>Describes an item, and shows how many the player has.</summary>
public sealed class ItemDetail : Component
{
    [Child("Thing")] private readonly ThingCell thing = null!;
    [Child("Count")] private readonly Text count = null!;
    [Child("Name")] private readonly Text name = null!;
    [Child("Dec")] private readonly Text description = null!;

    public void Show(int itemID)
    {
        thing.ShowItem(itemID, 0);
        count.Write($"{KZ_GlobalData.Instance.GetItemData(itemID).count}");
        name.Words = ST.s(ST.ITEM_NAME + itemID);
        description.Words = ST.s(ST.ITEM_DESC + itemID);
    }

    protected override void OnCreated() => thing.Get<Button>()!.Enabled = false;
}
