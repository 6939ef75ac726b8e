using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>The market: stalls whose goods change after some hours, or at once for a price.</summary>
internal sealed class Market : Feature
{
    private const int Hour = 3600;

    private static readonly Text Gone =
        new("這項商品已經沒有了。", "この品はもうありません。", "这项商品已经没有了。", "This isn't here any more.");

    public override IEnumerable<string> Switches => ["giftExchangeEnabled2"];

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("gift_exchange_list_get_2", List);
        verbs.Act("gift_exchange_refresh_2", Restock, TellGoods);
        verbs.Act(
            "exchange_gift_2", Trade, static call => call.Reply["newCount"] = call.Player.Traded.GetValueOrDefault(call.Request.Int("giftID")));
    }

    private static void List(Call call)
    {
        JsonObject stalls = [];
        // A stall that takes special tickets comes with the first of them, and stays when they are spent.
        foreach (StallRow row in call.Tables.Stalls.Where(row => row.IsOpenAt(call.Now)
            && (row.ExTicketID == 0 || call.Player.SpecialTickets.ContainsKey(row.ExTicketID) || call.Player.Stalls.ContainsKey(row.Id))))
        {
            stalls[$"{row.Id}"] = ToJson(StallOf(call, row));
        }
        call.Reply["timeStamp"] = call.Seconds;
        call.Reply["giftData"] = stalls;
        call.Reply["exchangeCount"] = Json.Counts(call.Player.Traded);
    }

    private static void TellGoods(Call call)
    {
        call.Reply["exchangeCount"] = Json.Counts(call.Player.Traded);
        if (call.Player.Stalls.TryGetValue(call.Request.Int("id"), out Stall? stall))
        {
            call.Reply["giftData"] = ToJson(stall);
        }
    }

    private static void Restock(Call call)
    {
        StallRow row = Find(call, call.Request.Int("id"));
        Stall stall = StallOf(call, row);
        if (row.CanReset == 0 || row.ResetPrice.Count == 0)
        {
            throw new RefusedException(Gone);
        }
        int price = row.ResetPrice[Math.Min(stall.ResetCount, row.ResetPrice.Count - 1)];
        Pay(call.Player, row, price);
        foreach (StallGoods goods in row.GiftList.Values.Where(static goods => goods.Rare == 0))
        {
            call.Player.Traded.Remove(goods.Id);
        }
        Fill(call, row, stall);
        stall.ResetCount++;
        Balance.Tell(call);
        TellTicket(call, row);
    }

    private static void Trade(Call call)
    {
        Account player = call.Player;
        StallRow row = Find(call, call.Request.Int("shopID"));
        int id = call.Request.Int("giftID");
        StallGoods? goods = StallOf(call, row).Goods.Contains(id) ? row.GiftList.Values.FirstOrDefault(one => one.Id == id) : null;
        int had = player.Traded.GetValueOrDefault(id);
        if (goods == null || row.PriceOf(goods) == 0 || (goods.MaxCount > 0 && had >= goods.MaxCount))
        {
            throw new RefusedException(Gone);
        }
        Pay(player, row, row.PriceOf(goods));
        JsonObject gift = [];
        Presents.Give(call, goods.Gift);
        Deeds.Count(call, AchievementKind.Trades);
        Gift.AddTo(gift, goods.Gift);
        call.Reply["gift"] = gift;
        Balance.Tell(call, goods.Gift.SpecialTicket);
        TellTicket(call, row);
        player.Traded[id] = had + 1;
    }

    private static StallRow Find(Call call, int id) =>
        call.Tables.Stalls.FirstOrDefault(row => row.Id == id && row.IsOpenAt(call.Now)) ?? throw new RefusedException(Texts.NotOpen);

    /// <summary>The player's own goods at a stall, which are renewed here when it is time.</summary>
    private static Stall StallOf(Call call, StallRow row)
    {
        SortedDictionary<int, Stall> stalls = call.Player.Stalls;
        long period = row.ResetTime * Hour;
        long next = period == 0 ? 0 : (call.Seconds / period + 1) * period;
        if (!stalls.TryGetValue(row.Id, out Stall? stall) || stall.NextReset != next)
        {
            stalls[row.Id] = stall = Turn(call.Player, row, stall, next);
        }
        if (stall.Goods.Count == 0)
        {
            Fill(call, row, stall);
        }
        return stall;
    }

    /// <summary>Starts all limits of a stall again, unless the clock was ahead, and these hours have begun before.</summary>
    private static Stall Turn(Account player, StallRow row, Stall? old, long next)
    {
        if (old == null)
        {
            return new() { NextReset = next };
        }
        foreach (int goods in row.GiftList.Values.Select(static goods => goods.Id))
        {
            if (player.Traded.TryGetValue(goods, out int count))
            {
                old.Traded[goods] = count;
                player.Traded.Remove(goods);
            }
        }
        if (!player.OtherStalls.TryGetValue(row.Id, out Periods<Stall>? others))
        {
            player.OtherStalls[row.Id] = others = [];
        }
        Stall stall = others.Turn(old, old.NextReset, next) ?? new() { NextReset = next };
        foreach ((int goods, int count) in stall.Traded)
        {
            player.Traded[goods] = count;
        }
        stall.Traded.Clear();
        return stall;
    }

    /// <summary>Restocks a stall with its permanent goods and some random ones.</summary>
    private static void Fill(Call call, StallRow row, Stall stall)
    {
        ILookup<bool, int> goods = row.GiftList.Values.ToLookup(static one => one.Random != 0, static one => one.Id);
        IEnumerable<int> drawn = goods[true].Select(id => (Id: id, Lot: call.Chance())).OrderBy(static one => one.Lot)
            .Take(row.Random).Select(static one => one.Id);
        stall.Goods = [.. drawn, .. goods[false]];
    }

    private static void Pay(Account player, StallRow row, int price)
    {
        if (row.Money > 0)
        {
            player.PayMoney(price);
        }
        else if (row.MagicStone > 0)
        {
            player.PayStones(price);
        }
        else if (row.FriendPoint > 0)
        {
            player.PayFriendPoints(price);
        }
        else if (row.ExchangePoint > 0)
        {
            player.PayPoints(price);
        }
        else
        {
            int have = player.SpecialTickets.GetValueOrDefault(row.ExTicketID);
            player.SpecialTickets[row.ExTicketID] = have >= price ? have - price : throw new RefusedException(Texts.NoTicket);
        }
    }

    /// <summary>Adds to the reply how many of the stall's own tickets are left, if it is paid with any.</summary>
    private static void TellTicket(Call call, StallRow row)
    {
        if (row.ExTicketID > 0)
        {
            call.Reply["exGachaTicketID"] = row.ExTicketID;
            call.Reply["newExGachaTicketCount"] = call.Player.SpecialTickets.GetValueOrDefault(row.ExTicketID);
        }
    }

    private static JsonObject ToJson(Stall stall) => new()
    {
        ["nextResetTime"] = stall.NextReset,
        ["resetCount"] = stall.ResetCount,
        ["gift"] = Json.Numbers(stall.Goods),
    };
}

/// <summary>What a stall currently sells to one player.</summary>
internal sealed class Stall
{
    public List<int> Goods { get; set; } = [];

    public long NextReset { get; set; }

    /// <summary>How often the player has paid for new goods since the last reset.</summary>
    public int ResetCount { get; set; }

    /// <summary>What was bought there, while the stall isn't the current one.</summary>
    public SortedDictionary<int, int> Traded { get; set; } = [];
}

internal sealed partial class Account
{
    /// <summary>By the id of the stall.</summary>
    public SortedDictionary<int, Stall> Stalls { get; set; } = [];

    /// <summary>The same stalls as they were at other times.</summary>
    public SortedDictionary<int, Periods<Stall>> OtherStalls { get; set; } = [];

    /// <summary>How often each thing was bought since its limit last started again.</summary>
    public SortedDictionary<int, int> Traded { get; set; } = [];
}
