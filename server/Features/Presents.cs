using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>The present box, and gift codes.</summary>
internal sealed class Presents : Feature
{
    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_gift_count", static call => call.Reply["giftCount"] = Waiting(call).Count());
        verbs.Ask("get_gift_after_id", GetAll);
        verbs.Act("receive_gift", Receive);
        verbs.Act("use_gift_code", UseCode);
    }

    public override void Greet(Call call) => Harbour.Greet(call);

    private static IEnumerable<Gift> Waiting(Call call) => call.Player.Gifts.Where(gift => gift.EndTime > call.Seconds);

    /// <summary>A present can still be taken for a moment after its end, as the player may already see it.</summary>
    private static Gift? Find(Call call, int uid) =>
        call.Player.Gifts.Find(gift => gift.Uid == uid && gift.EndTime + Gift.Grace > call.Seconds);

    private static void GetAll(Call call)
    {
        int after = call.Request.Int("giftUID");
        call.Reply["gift"] = new JsonArray(
            [.. Waiting(call).Where(gift => gift.Uid > after).Select(gift => gift.ToJson(call.Request.Language))]);
    }

    private static void Receive(Call call)
    {
        int uid = call.Request.Int("giftUID");
        Gift gift = Find(call, uid) ?? throw new RefusedException(Texts.GiftGone);
        call.Player.Gifts.Remove(gift);
        call.Reply["giftUID"] = uid;
        Give(call, gift.Reward);
        call.Reply["exGachaTicketID"] = gift.Reward.SpecialTicket;
        call.Reply["exGachaTicketCount"] = gift.Reward.SpecialTicket > 0 ? gift.Reward.Count : 0;
        call.Reply["newExGachaTicketCount"] = call.Player.SpecialTickets.GetValueOrDefault(gift.Reward.SpecialTicket);
    }

    private static void UseCode(Call call)
    {
        string code = call.Request.Text("code", 40).Trim().ToUpperInvariant();
        if (!Rules.GiftCodes.TryGetValue(code, out GiftCode? gift) || !call.Player.UsedCodes.Add(code))
        {
            throw new RefusedException(Texts.BadCode);
        }
        Give(call, gift.Reward);
        if (gift.StartsAnew)
        {
            call.Reply["clearQuestNew"] = 1; // Clients then forget which quests are new, and return to the title.
        }
    }

    /// <summary>Gives a reward, and adds to the reply what it was and what the player has now.</summary>
    public static void Give(Call call, Reward reward)
    {
        Account player = call.Player;
        JsonObject reply = call.Reply;
        List<Character> characters = player.Receive(reward, call.Now);
        Gift.AddTo(reply, reward);
        Balance.TellAfterPresent(call, reward.Item);
        reply["newCharacter"] = new JsonArray([.. characters.Select(static character => character.ToJson())]);
        reply["charDataTS"] = player.CharStamp;
    }
}

internal sealed partial class Account
{
    /// <summary>How many seconds a present waits in the box, and how many presents fit into it.</summary>
    private const int GiftLifetime = 30 * 24 * 3600, MostGifts = 400;

    public List<Gift> Gifts { get; set; } = [];

    public int LastGiftUid { get; set; }

    public SortedSet<string> UsedCodes { get; set; } = [];

    /// <param name="subject">why the player gets it</param>
    /// <param name="letter">if there is one, clients show the present as a closed box</param>
    public void AddGift(Text subject, Reward reward, DateTimeOffset now, Text? letter = null)
    {
        long time = now.ToUnixTimeSeconds();
        // Expired presents are hidden, but only removed when there are too many: the clock may just have been ahead.
        if (Gifts.Count >= MostGifts && Gifts.Find(gift => gift.EndTime + Gift.Grace <= time) is { } oldest)
        {
            Gifts.Remove(oldest);
        }
        Gifts.Add(new(++LastGiftUid, time, time + GiftLifetime, subject, letter ?? Text.None, reward));
    }

    public bool HasRoomFor(Reward reward) =>
        (reward.Char == 0 || Characters.Count + reward.Count <= CharLimit) &&
        (reward.Item == 0 || Items.Values.Sum() + reward.Count <= ItemLimit);

    /// <returns>the new characters</returns>
    /// <exception cref="RefusedException">there is no room for it</exception>
    public List<Character> Receive(Reward reward, DateTimeOffset now)
    {
        if (!HasRoomFor(reward))
        {
            throw new RefusedException(reward.Char > 0 ? Texts.BoxFull : Texts.BagFull);
        }
        Money = Sum(Money, reward.Money);
        FreeMagicStone = Sum(FreeMagicStone, reward.MagicStone);
        FriendPoint = Sum(FriendPoint, reward.FriendPoint);
        Tickets.Gacha = Sum(Tickets.Gacha, reward.Gacha);
        Tickets.Stamina = Sum(Tickets.Stamina, reward.Stamina);
        Tickets.Continue = Sum(Tickets.Continue, reward.Continue);
        Tickets.Energy = Sum(Tickets.Energy, reward.Energy);
        Tickets.Quest = Sum(Tickets.Quest, reward.Quest);
        if (reward.Item > 0)
        {
            AddItem(reward.Item, reward.Count);
        }
        AddSpecialTicket(reward.SpecialTicket, reward.Count);
        return reward.Char > 0 ? [.. Enumerable.Range(0, reward.Count).Select(_ => AddChar(reward.Char, now))] : [];
    }
}
