using System.Text.Json;

namespace Lanterns.Server;

/// <summary>
/// Magic stones and packs that were paid for in the platform's store. Each receipt counts once, however often it is
/// sent.
/// </summary>
internal sealed class Purchases : Feature
{
    private const string Kind = "receipt";
    private const int LongestName = 100;

    private static readonly Text NotValid =
        new("無法確認這筆購買。", "この購入を確認できませんでした。", "无法确认这笔购买。", "This purchase couldn't be confirmed.");

    public override void AddTo(Verbs verbs)
    {
        verbs.Act("in_app_purchase", Redeem, AddCounters);
        verbs.Act("add_magic_stone", Redeem, AddCounters);
    }

    public override void TellLogin(Call call) => AddCounters(call);

    /// <summary>Adds how often the player has bought each pack, and the money spent this month.</summary>
    private static void AddCounters(Call call)
    {
        Account player = call.Player;
        Dictionary<string, PackRow> packs = call.Tables.Packs.ToDictionary(static pack => pack.Key);
        call.Reply["welcomepack"] = player.Bought.Count > 0 ? 1 : 0;
        call.Reply["monthlyExpense"] = (int)player.SpentIn(call.Now);
        call.Reply["buyCount"] = Json.Counts(player.Bought
            .Where(bought => packs.ContainsKey(bought.Key))
            .Select(bought => KeyValuePair.Create(bought.Key, bought.Value.CountIn(PeriodOf(packs[bought.Key], call.Now)))));
        call.Reply["buyResetTime"] = Json.Counts(packs.Values.Where(static pack => pack.Weeks > 0)
            .Select(pack => KeyValuePair.Create(pack.Key, EndOf(pack, PeriodOf(pack, call.Now)))));
    }

    private static void Redeem(Call call)
    {
        Account player = call.Player;
        (string receipt, PackRow pack) = Read(call);
        if (call.Transaction.FindNote(Kind, receipt) is not { } owner)
        {
            call.Transaction.KeepNote(Kind, receipt, $"{player.Uid}");
            player.MagicStone = Account.Sum(player.MagicStone, pack.Count);
            foreach (Reward gift in pack.Gifts)
            {
                Give(call, gift);
            }
            Circle.Join(call, pack.CircleDays);
            if (!player.Bought.TryGetValue(pack.Key, out Bought? bought))
            {
                player.Bought[pack.Key] = bought = new();
            }
            bought.Turn(PeriodOf(pack, call.Now));
            bought.Count++;
            player.Spend(pack.PriceIn(call.Request.Language), call.Now);
        }
        else if (owner != $"{player.Uid}")
        {
            throw new RefusedException(NotValid);
        }
        call.Reply["UID"] = player.Uid;
        Balance.Tell(call);
        call.Reply["newGacha"] = player.Tickets.Gacha;
        call.Reply["newStamina"] = player.Tickets.Stamina;
        call.Reply["newContinue"] = player.Tickets.Continue;
    }

    /// <summary>Items that were paid for are added even if the bag is full.</summary>
    private static void Give(Call call, Reward gift)
    {
        if (gift.Item == 0)
        {
            call.Player.Receive(gift, call.Now);
            return;
        }
        call.Player.AddItem(gift.Item, gift.Count);
        call.Reply["item"] = gift.Item;
        call.Reply["itemCount"] = gift.Count;
        call.Reply["newItemCount"] = call.Player.Items[gift.Item];
    }

    /// <summary>
    /// Desktops only have the game's test store. Its receipts can't be verified, but it takes no money either.
    /// </summary>
    private static (string Receipt, PackRow Pack) Read(Call call)
    {
        JsonElement receipt = call.Request.Value("receipt");
        if (receipt.ValueKind == JsonValueKind.Object && Word(receipt, "Store") == "TestStore" &&
            Word(receipt, "TransactionID") is { Length: > 0 and <= LongestName } number &&
            receipt.TryGetProperty("Payload", out JsonElement payload) && payload.ValueKind == JsonValueKind.Object &&
            call.Tables.Packs.FirstOrDefault(pack => pack.Id == Word(payload, "productId")) is { } found)
        {
            return (number, found);
        }
        throw new RefusedException(NotValid);
    }

    private static string? Word(JsonElement json, string name) =>
        json.TryGetProperty(name, out JsonElement value) && value.ValueKind == JsonValueKind.String ? value.GetString() : null;

    /// <summary>The number of the current period; always 0 for packs without a weekly limit.</summary>
    private static int PeriodOf(PackRow pack, DateTimeOffset now) =>
        pack.Weeks == 0 ? 0 : Week.At(now) / pack.Weeks;

    private static int EndOf(PackRow pack, int period) => (int)Week.StartOf((period + 1) * pack.Weeks);
}

/// <summary>How often something was bought. That can be limited by weeks.</summary>
internal class Bought
{
    /// <summary>How often it was bought in that period.</summary>
    public int Count { get; set; }

    /// <summary>The period in which it was last bought; 0 if it isn't limited by weeks.</summary>
    public int Period { get; set; }

    public Periods<int> OtherCounts { get; set; } = [];

    public int CountIn(int period) => Period == period ? Count : OtherCounts.GetValueOrDefault(period);

    public void Turn(int period)
    {
        if (Period != period)
        {
            (Period, Count) = (period, OtherCounts.Turn(Count, Period, period));
        }
    }
}

internal sealed partial class Account
{
    /// <summary>By the key of the pack.</summary>
    public SortedDictionary<string, Bought> Bought { get; set; } = [];

    /// <summary>The last month in which money was spent, such as 202612.</summary>
    public int SpendingMonth { get; set; }

    /// <summary>How much was spent in that month.</summary>
    public double Spent { get; set; }

    /// <summary>How much was spent in other months.</summary>
    public Periods<double> OtherSpending { get; set; } = [];

    public double SpentIn(DateTimeOffset month) => SpendingMonth == Number(month) ? Spent : OtherSpending.GetValueOrDefault(Number(month));

    public void Spend(double price, DateTimeOffset now)
    {
        int month = Number(now);
        if (SpendingMonth != month)
        {
            (SpendingMonth, Spent) = (month, OtherSpending.Turn(Spent, SpendingMonth, month));
        }
        Spent += price;
    }

    private static int Number(DateTimeOffset month) => month.UtcDateTime.Year * 100 + month.UtcDateTime.Month;
}
