namespace Lanterns.Server;

/// <summary>Everything that can be earned and spent.</summary>
internal sealed partial class Account
{
    /// <summary>The most of anything. The sum of two such numbers doesn't overflow in clients.</summary>
    private const int Most = 999_999_999;

    public int Money { get; set; }

    public int Soul { get; set; }

    /// <summary>Magic stones that were paid for.</summary>
    public int MagicStone { get; set; }

    public int FreeMagicStone { get; set; }

    public int FriendPoint { get; set; }

    public Tickets Tickets { get; set; } = new();

    /// <summary>Special tickets by their id.</summary>
    public SortedDictionary<int, int> SpecialTickets { get; set; } = [];

    public static int Sum(int have, int more) => (int)Math.Clamp((long)have + more, 0, Most);

    /// <summary>Free stones are spent first: the paid ones are worth more to their owner.</summary>
    public void PayStones(int price)
    {
        if (MagicStone + FreeMagicStone < price)
        {
            throw new RefusedException(Texts.TooFewStones);
        }
        int free = Math.Min(FreeMagicStone, price);
        FreeMagicStone -= free;
        MagicStone -= price - free;
    }

    public void PayMoney(int price)
    {
        if (Money < price)
        {
            throw new RefusedException(Texts.TooLittleMoney);
        }
        Money -= price;
    }

    /// <summary>For sales: refused if the purse can't hold all of the money.</summary>
    public void Earn(long money)
    {
        if (Money + money > Most)
        {
            throw new RefusedException(Texts.PurseFull);
        }
        Money += (int)money;
    }

    /// <summary>Turns soul light into exchange points. What isn't enough for a whole point is kept.</summary>
    /// <returns>how many points were gained</returns>
    public int WeighSouls(int soulsPerPoint)
    {
        int points = soulsPerPoint > 0 ? Soul / soulsPerPoint : 0;
        Soul -= points * soulsPerPoint;
        Tickets.ExchangePoint = Sum(Tickets.ExchangePoint, points);
        return points;
    }

    /// <summary>Exchange points.</summary>
    public void PayPoints(int price)
    {
        if (Tickets.ExchangePoint < price)
        {
            throw new RefusedException(Texts.TooFewPoints);
        }
        Tickets.ExchangePoint -= price;
    }

    public void PayFriendPoints(int price)
    {
        if (FriendPoint < price)
        {
            throw new RefusedException(Texts.TooFewFriendPoints);
        }
        FriendPoint -= price;
    }

    public void AddSpecialTicket(int ticket, int count)
    {
        if (ticket > 0 && count > 0)
        {
            SpecialTickets[ticket] = Sum(SpecialTickets.GetValueOrDefault(ticket), count);
        }
    }

    public void TakeSpecialTicket(int ticket, int count) => Take(SpecialTickets, ticket, count);

    /// <summary>Charges a ticket or magic stones, whichever the player chose.</summary>
    /// <returns>how many tickets are left</returns>
    public int Pay(Call call, int tickets, int stones)
    {
        if (call.Request.Int("useTicket") == 0)
        {
            PayStones(stones);
            return tickets;
        }
        return tickets > 0 ? tickets - 1 : throw new RefusedException(Texts.NoTicket);
    }

    /// <summary>Removes the entry when nothing is left.</summary>
    private static void Take(SortedDictionary<int, int> things, int id, int count)
    {
        int left = things.GetValueOrDefault(id) - count;
        if (left < 0)
        {
            throw new RefusedException(Texts.TooFewItems);
        }
        if (left == 0)
        {
            things.Remove(id);
        }
        else
        {
            things[id] = left;
        }
    }
}
