using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Sells more room for magic stones: for characters, items, friends and so on.</summary>
internal sealed class Capacities : Feature
{
    private const int Step = 5;
    private const int MostChars = 400;
    private const int MostItems = 1000;
    private const int MostFriends = 100;
    private const int MostParties = 10;
    private const int MostExpeditions = 4;

    /// <summary>In addition to the room that everybody has.</summary>
    private const int MostWeapons = 20;

    public override IEnumerable<string> Switches => ["shopPartyTeamLimitEnabled"];

    public override void AddTo(Verbs verbs)
    {
        verbs.Act("add_char_limit", AddChars);
        verbs.Act("add_item_limit", AddItems);
        verbs.Act("add_friend_limit", AddFriends);
        verbs.Act("add_team_limit", AddParty);
        verbs.Act("add_explore_limit", AddExpedition);
        verbs.Act("add_weapon_limit", AddWeapons);
    }

    public override void Describe(Call call, Account player, JsonObject profile)
    {
        profile["exploreLimit"] = player.ExploreLimit;
        profile["weaponLimit"] = Account.WeaponLimit;
        profile["weaponLimitAdd"] = player.WeaponLimitAdd;
        profile["weaponLimitMax"] = MostWeapons;
    }

    private static void AddChars(Call call)
    {
        call.Player.CharLimit = Grow(call.Player.CharLimit, Step, MostChars);
        Buy(call, "charLimit", 1, call.Player.CharLimit);
    }

    private static void AddItems(Call call)
    {
        call.Player.ItemLimit = Grow(call.Player.ItemLimit, Step, MostItems);
        Buy(call, "itemLimit", 1, call.Player.ItemLimit);
    }

    private static void AddFriends(Call call)
    {
        call.Player.ShopFriendLimit = Grow(call.Player.ShopFriendLimit, Step, MostFriends);
        Buy(call, "shopFriendLimit", 1, call.Player.ShopFriendLimit);
    }

    private static void AddParty(Call call)
    {
        int parties = Grow(call.Player.Parties.Count, 1, MostParties);
        call.Player.Parties.Add(new());
        Buy(call, "teamLimit", 3, parties);
    }

    private static void AddExpedition(Call call)
    {
        call.Player.ExploreLimit = Grow(call.Player.ExploreLimit, 1, MostExpeditions);
        Buy(call, "exploreLimit", call.Tables.ExpeditionPrice, call.Player.ExploreLimit);
    }

    private static void AddWeapons(Call call)
    {
        call.Player.WeaponLimitAdd = Grow(call.Player.WeaponLimitAdd, Step, MostWeapons);
        Buy(call, "weaponLimitAdd", call.Tables.WeaponRoomPrice, call.Player.WeaponLimitAdd);
    }

    private static int Grow(int limit, int step, int most) =>
        limit + step <= most ? limit + step : throw new RefusedException(Texts.CantGrow);

    private static void Buy(Call call, string name, int price, int limit)
    {
        call.Player.PayStones(price);
        call.Reply["UID"] = call.Player.Uid;
        Balance.Tell(call);
        call.Reply[name] = limit;
    }
}

internal sealed partial class Account
{
    public const int WeaponLimit = 20;

    /// <summary>How many expeditions can be out in addition to the first.</summary>
    public int ExploreLimit { get; set; }

    public int WeaponLimitAdd { get; set; }
}
