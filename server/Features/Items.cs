namespace Lanterns.Server;

/// <summary>The item bag.</summary>
internal sealed class Items : Feature
{
    public override void AddTo(Verbs verbs) => verbs.Act("sell_item", Sell);

    public override void TellLogin(Call call) => call.Reply["item"] = Json.Counts(call.Player.Items);

    private static void Sell(Call call)
    {
        Account player = call.Player;
        int item = call.Request.Int("itemID");
        int count = call.Request.Int("itemCount");
        if (count < 1 || !call.Tables.Items.TryGetValue(item, out ItemRow? row))
        {
            throw new UnreadableException("nothing to sell");
        }
        player.TakeItem(item, count);
        player.Earn((long)row.SellPrice * count);

        call.Reply["UID"] = player.Uid;
        call.Reply["newItemID"] = item;
        call.Reply["newItemCount"] = player.Items.GetValueOrDefault(item);
        Balance.Tell(call);
    }
}

internal sealed partial class Account
{
    public int ItemLimit { get; set; } = 200;

    /// <summary>How many of each item, by its id.</summary>
    public SortedDictionary<int, int> Items { get; set; } = [];

    public void AddItem(int item, int count) => Items[item] = Sum(Items.GetValueOrDefault(item), count);

    public void TakeItem(int item, int count) => Take(Items, item, count);
}
