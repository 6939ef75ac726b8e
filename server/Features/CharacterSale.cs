using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Sells characters for money and exchange points, but none who is still needed.</summary>
internal sealed class CharacterSale : Feature
{
    private const int MostAtOnce = 30;

    public override void AddTo(Verbs verbs) => verbs.Act("sell_char", Sell);

    private static void Sell(Call call)
    {
        Account player = call.Player;
        // Clients send all places of their selection; empty ones are 0.
        int[] uids = [.. Enumerable.Range(0, MostAtOnce).Select(static i => $"sellCharUID{i}")
            .TakeWhile(call.Request.Has).Select(call.Request.Int).Where(static uid => uid != 0)];
        if (uids.Length == 0 || uids.Distinct().Count() < uids.Length)
        {
            throw new UnreadableException("nobody to sell, or somebody twice");
        }
        Character[] leaving = [.. uids.Select(uid => player.FindChar(uid) ?? throw new RefusedException(Texts.NotYours))];
        if (uids.Any(player.Needs) || leaving.Length == player.Characters.Count)
        {
            throw new RefusedException(Texts.StillNeeded);
        }
        player.Earn(leaving.Sum(one => (long)call.Tables.SellPrice(one)));
        player.Tickets.ExchangePoint = Account.Sum(player.Tickets.ExchangePoint, leaving.Sum(call.Tables.ExchangePoints));
        player.RemoveChars(uids, call.Now);
        Deeds.Count(call, AchievementKind.Farewells, uids.Length);

        call.Reply["UID"] = player.Uid;
        call.Reply["deletedCharUID"] = Json.Numbers(uids);
        Balance.Tell(call);
        call.Reply["charDataTS"] = player.CharStamp;
    }
}

internal sealed partial class Account
{
    /// <summary>The characters who are out exploring.</summary>
    public SortedSet<int> Travelling { get; set; } = [];

    /// <summary>Whether a character is locked, exploring or in a party, and so can't be given away.</summary>
    public bool Needs(int uid) => Locked.Contains(uid) || Travelling.Contains(uid) || Parties.Exists(party => party.CharUid.Contains(uid));
}
