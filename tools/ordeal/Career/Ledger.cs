using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>What each kind of request has brought and cost.</summary>
internal sealed class Ledger
{
    private readonly SortedDictionary<string, Purse> sums = [];

    public void Add(string request, Purse before, Purse now)
    {
        string name = request.Replace("KZ_Client", "").Replace("JX_Client", "");
        if (now != before)
        {
            sums[name] = sums.GetValueOrDefault(name) + (now - before);
        }
    }

    public void Tell(int days)
    {
        Console.WriteLine($"{"a day",-24}{"money",8}{"points",8}{"stones",8}{"friends",9}");
        foreach ((string name, Purse sum) in sums.OrderByDescending(static one => one.Value.Money))
        {
            Console.WriteLine($"{name,-24}{sum.Money / days,8}{sum.Points / (float)days,8:0.0}{sum.Stones / (float)days,8:0.0}"
                + $"{sum.FriendPoints / days,9}");
        }
    }
}

/// <summary>What a player can pay with.</summary>
internal readonly record struct Purse(int Money, int Points, int Stones, int FriendPoints)
{
    public static Purse Of(KZ_GlobalData data) => new(
        data.playerData.playerMoney, data.systemItem.exchangePoint, data.playerData.totalMagicStone, data.playerData.friendPoint);

    public static Purse operator +(Purse one, Purse other) => new(
        one.Money + other.Money, one.Points + other.Points, one.Stones + other.Stones, one.FriendPoints + other.FriendPoints);

    public static Purse operator -(Purse one, Purse other) => new(
        one.Money - other.Money, one.Points - other.Points, one.Stones - other.Stones, one.FriendPoints - other.FriendPoints);
}
