using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Sells more room for magic stones: for characters, items, friends and so on.</summary>
internal sealed class Capacities : Feature
{
    /// <summary>How much room is bought at once.</summary>
    private const int Step = 5;
    private const int MostChars = 400;
    private const int MostItems = 1000;
    private const int MostFriends = 100;
    private const int MostParties = 10;

    /// <summary>In addition to the room that everybody has.</summary>
    private const int MostWeapons = 20;

    public override IEnumerable<string> Switches => ["shopPartyTeamLimitEnabled"];

    public override void AddTo(Verbs verbs)
    {
        verbs.Act("add_char_limit", AddChars, static call => call.Reply["charLimit"] = call.Player.CharLimit);
        verbs.Act("add_item_limit", AddItems, static call => call.Reply["itemLimit"] = call.Player.ItemLimit);
        verbs.Act("add_friend_limit", AddFriends, static call => call.Reply["shopFriendLimit"] = call.Player.ShopFriendLimit);
        verbs.Act("add_team_limit", AddParty, static call => call.Reply["teamLimit"] = call.Player.Parties.Count);
        verbs.Act("add_explore_limit", AddExpedition, static call => call.Reply["exploreLimit"] = call.Player.ExploreLimit);
        verbs.Act("add_weapon_limit", AddWeapons, static call => call.Reply["weaponLimitAdd"] = call.Player.WeaponLimitAdd);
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
        Buy(call, 1);
    }

    private static void AddItems(Call call)
    {
        call.Player.ItemLimit = Grow(call.Player.ItemLimit, Step, MostItems);
        Buy(call, 1);
    }

    private static void AddFriends(Call call)
    {
        call.Player.ShopFriendLimit = Grow(call.Player.ShopFriendLimit, Step, MostFriends);
        Buy(call, 1);
    }

    private static void AddParty(Call call)
    {
        Grow(call.Player.Parties.Count, 1, MostParties);
        call.Player.Parties.Add(new());
        Buy(call, 3);
    }

    /// <summary>Only one party can be ashore on each map, so more wouldn't be of any use.</summary>
    private static void AddExpedition(Call call)
    {
        Grow(call.Player.ShoreParties, 1, call.Tables.Shores.Count);
        call.Player.ExploreLimit++;
        Buy(call, call.Tables.ExpeditionPrice);
    }

    private static void AddWeapons(Call call)
    {
        call.Player.WeaponLimitAdd = Grow(call.Player.WeaponLimitAdd, Step, MostWeapons);
        Buy(call, call.Tables.WeaponRoomPrice);
    }

    private static int Grow(int limit, int step, int most) =>
        limit + step <= most ? limit + step : throw new RefusedException(Texts.CantGrow);

    private static void Buy(Call call, int price)
    {
        call.Player.PayStones(price);
        call.Reply["UID"] = call.Player.Uid;
        Balance.Tell(call);
    }
}

internal sealed partial class Account
{
    public const int WeaponLimit = 20;

    /// <summary>How many expeditions can be out in addition to the first.</summary>
    public int ExploreLimit { get; set; }

    public int WeaponLimitAdd { get; set; }
}
