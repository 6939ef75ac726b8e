using System.Globalization;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>The requests that a client sends while it starts the game.</summary>
internal sealed class Login : Feature
{
    public override void AddTo(Verbs verbs)
    {
        verbs.AskAsGuest("check_server", static _ => { });
        verbs.AskAsGuest("get_content_timestamp", AddStamps);
        verbs.Ask("enter_game", Enter, isSealed: true);
        verbs.Ask("set_push_token", static _ => { });
        verbs.Ask("set_push_enabled", SetPush);
    }

    /// <summary>The player's profile, which several replies contain.</summary>
    public static JsonObject Profile(Call call, Account player)
    {
        RankRow rank = call.Tables.Rank(player.Rank);
        JsonObject profile = new()
        {
            ["checksum"] = player.Checksum,
            ["name"] = player.Name,
            ["rank"] = player.Rank,
            ["exp"] = player.Exp,
            ["money"] = player.Money,
            ["soul"] = player.Soul,
            ["magicStone"] = player.MagicStone,
            ["freeMagicStone"] = player.FreeMagicStone,
            ["friendPoint"] = player.FriendPoint,
            ["maxStamina"] = rank.Stamina,
            ["stamina"] = player.StaminaNow(call),
            ["maxEnergy"] = Account.MaxEnergy,
            ["energy"] = player.EnergyNow(call),
            ["maxCost"] = rank.Cost,
            ["charLimit"] = player.CharLimit,
            ["partyTeamLimit"] = player.Parties.Count,
            ["itemLimit"] = player.ItemLimit,
            ["friendLimit"] = rank.Friend,
            ["shopFriendLimit"] = player.ShopFriendLimit,
            ["achievementLoginCount"] = player.Logins,
        };
        foreach (Feature feature in call.Features)
        {
            feature.Describe(call, player, profile);
        }
        return profile;
    }

    public static void AddStamps(Call call)
    {
        call.Reply["contentTS"] = call.Tables.Stamp("data", "event/Data");
        call.Reply["patchTS"] = call.Tables.Stamp("bundles");
    }

    private static void Enter(Call call)
    {
        Account player = call.Player;
        call.Transaction.EmptyReplies(Realm.ReplyOwner(call.Request, player), call.Seconds);
        call.Transaction.ForgetReplies(Realm.ReplyOwner(call.Request, null));
        foreach (Feature feature in call.Features)
        {
            feature.Greet(call);
        }
        Server.Switches.OpenEarned(call);

        JsonObject reply = call.Reply;
        Server.Switches.AddTo(call);
        reply["UID"] = player.Uid;
        reply["serverTS"] = call.Seconds;
        reply["serverTZOffset"] = 0;
        reply["staminaRecoverTime"] = Account.StaminaSeconds;
        reply["energyRecoverTime"] = Account.EnergySeconds;
        reply["player"] = Profile(call, player);
        reply["systemItem"] = Tickets(player);
        reply["questClear"] = Json.Numbers(player.QuestClear);
        reply["exGachaTicket"] = Json.Counts(player.SpecialTickets);
        reply["weekDay"] = (int)call.Now.UtcDateTime.DayOfWeek;
        reply["weekNumber"] = ISOWeek.GetWeekOfYear(call.Now.UtcDateTime);
        AddStamps(call);
        reply["pushNotificationEnabled"] = player.IsPushOn ? 1 : 0;
        foreach (Feature feature in call.Features)
        {
            feature.TellLogin(call);
        }
    }

    private static void SetPush(Call call)
    {
        call.Player.IsPushOn = call.Request.Int("isEnabled") != 0;
        call.Reply["pushNotificationEnabled"] = call.Player.IsPushOn ? 1 : 0;
    }

    private static JsonObject Tickets(Account player) => new()
    {
        ["gacha"] = player.Tickets.Gacha,
        ["stamina"] = player.Tickets.Stamina,
        ["continue"] = player.Tickets.Continue,
        ["energy"] = player.Tickets.Energy,
        ["quest"] = player.Tickets.Quest,
        ["exchangePoint"] = player.Tickets.ExchangePoint,
    };
}

/// <summary>Set by the requests above.</summary>
internal sealed partial class Account
{
    public bool IsPushOn { get; set; } = true;
}
