/*
 * Keeps the player's items, gacha tickets and weapons. Items and tickets are lists of id and count
 * that share the same private helpers: a Parse call replaces a whole list, an Update call sets one
 * count, and a Get call looks one up. Weapons are found by UID instead, as two may be alike.
 */
namespace Lanterns.Logic;

/// <content>Items, tickets and weapons.</content>
public sealed partial class KZ_GlobalData
{
    public List<KZ_ItemData> itemData = [];

    /// <summary>By the ids of their items.</summary>
    public List<KZ_ItemData> exGachaTicket = [];

    /// <summary>What is taken into battle.</summary>
    public int[] itemCarryID = new int[KZ_Define.MAX_BATTLE_ITEM_LIST];

    /// <summary>The server's stamp on the list.</summary>
    public long itemDataTS;

    /// <summary>In the order in which they were last sorted.</summary>
    public List<JX_WeaponData> weaponData = [];
    public int weaponSortType = KZ_Define.SORT_DEFAULT;

    public KZ_SystemItem systemItem { get; } = new();

    /// <summary>An empty record when the player has none.</summary>
    public KZ_ItemData GetItemData(int itemID) => Find(itemData, itemID);

    public void UpdateItemCount(int itemID, int itemCount) => SetCount(itemData, itemID, itemCount);

    public KZ_ItemData GetExGachaTicketData(int itemID) => Find(exGachaTicket, itemID);

    public void UpdateExGachaTicketCount(int itemID, int itemCount) => SetCount(exGachaTicket, itemID, itemCount);

    /// <summary>How full the bag is.</summary>
    public int GetTotalItemCount() => itemData
        .Where(static item => KZ_ItemDataDefine.Instance.itemList.ContainsKey(item.itemID))
        .Sum(static item => item.count);

    /// <summary>
    /// Null when no weapon has this UID.
    /// </summary>
    public JX_WeaponData? GetWeaponData(int uid) => weaponData.Find(weapon => weapon.UID == uid);

    public void ParseSystemItem(Json json) => systemItem.ParseJSONObject(json);

    public void ParseItemList(Json json) => ReadCounts(json, itemData);

    public void ParseExGachaTicketList(Json json) => ReadCounts(json, exGachaTicket);

    public KZ_ItemData ParseItemDataJSONObject(Json json) =>
        new(json.AllOf("itemID").LastOrDefault().Int, json.AllOf("count").LastOrDefault().Int);

    private static KZ_ItemData Find(List<KZ_ItemData> list, int itemID) => list.Find(item => item.itemID == itemID);

    /// <summary>
    /// Sets the count and doesn't add to it: 5 held and a call with 3 leaves 3. An entry is
    /// replaced at its index, which keeps the order of the list, and a count of 0 stays as an
    /// entry.
    /// </summary>
    private static void SetCount(List<KZ_ItemData> list, int itemID, int itemCount)
    {
        int index = list.FindIndex(item => item.itemID == itemID);
        if (index < 0)
        {
            list.Add(new(itemID, itemCount));
        }
        else
        {
            list[index] = new(itemID, itemCount);
        }
    }

    /// <summary>Each member is named after an item and holds its count.</summary>
    private static void ReadCounts(Json json, List<KZ_ItemData> list)
    {
        // Emptied first, so an item that the reply doesn't name is gone afterwards. With {"3": 5,
        // "x": 1} the list ends up with item 3 alone, and "x" is logged and skipped.
        list.Clear();
        foreach ((string name, Json count) in json.Members)
        {
            if (int.TryParse(name, System.Globalization.CultureInfo.InvariantCulture, out int itemID))
            {
                list.Add(new(itemID, count.Int));
            }
            else
            {
                KZ_Log.Error("There is no item " + name);
            }
        }
    }

    /// <summary>
    /// The lists are cleared in place, so whoever holds one of them sees it empty. The stamp goes
    /// back to 0 together with the items it belongs to.
    /// </summary>
    private void ResetItems()
    {
        itemData.Clear();
        exGachaTicket.Clear();
        weaponData.Clear();
        weaponSortType = KZ_Define.SORT_DEFAULT;
        itemDataTS = 0;
        systemItem.Reset();
        for (int i = 0; i < itemCarryID.Length; i++)
        {
            // The carried items aren't emptied but start as ids 1, 2, 3 and so on, one for each
            // slot.
            itemCarryID[i] = i + 1;
        }
    }
}
