using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>The characters a player owns, their locks, and the parties.</summary>
internal sealed class Roster : Feature
{
    /// <summary>Who has logged in since the server started.</summary>
    private readonly HashSet<int> greeted = [];

    public override IEnumerable<string> Switches => ["partyTeamLimitEnabled"];

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_all_char", GetAll);
        verbs.Ask("get_char_lock_list", static call => call.Reply["lockList"] = Json.Numbers(call.Player.Locked));
        verbs.Ask("update_char_lock_list", UpdateLocks);
        verbs.Ask("get_char_gain_list", static call => call.Reply["charGain2"] = Json.Numbers(call.Player.Gained));
        verbs.Ask("set_char_gain_list", static _ => { }); // The server has its own list.
        verbs.Ask("set_party", SetParty);
        verbs.Act("change_leader", ChangeLeader);
    }

    /// <summary>
    /// If a backup has replaced the accounts while a game was open, that game still has characters who no longer exist. It fetches them
    /// all again at its next login, as the stamp is another.
    /// </summary>
    public override void Greet(Call call)
    {
        if (greeted.Add(call.Player.Uid))
        {
            call.Player.StampChars(call.Now);
        }
    }

    public override void TellLogin(Call call)
    {
        Account player = call.Player;
        call.Reply["charDataTS"] = player.CharStamp;
        call.Reply["charGain2"] = Json.Numbers(player.Gained);
        call.Reply["partyTeamLimit"] = player.Parties.Count; // Clients need the number before they read the parties.
        call.Reply["party"] = ToJson(player.Parties);
    }

    public static JsonObject ToJson(IEnumerable<Character> characters) =>
        new(characters.Select(static (character, i) => KeyValuePair.Create($"{i}", (JsonNode?)character.ToJson())));

    public static JsonArray ToJson(IEnumerable<Party> parties) => new([.. parties.Select(static party => new JsonObject
    {
        ["charLeader"] = party.CharLeader,
        ["friendSlot"] = party.FriendSlot,
        ["charUID"] = Json.Numbers(party.CharUid),
    })]);

    private static void GetAll(Call call)
    {
        call.Reply["charDataTS"] = call.Player.CharStamp;
        call.Reply["character"] = ToJson(call.Player.Characters);
    }

    /// <summary>Ignores characters that no longer exist: a client may not know that yet.</summary>
    private static void UpdateLocks(Call call)
    {
        Account player = call.Player;
        int most = player.Characters.Count + 1000;
        player.Locked.UnionWith(call.Request.Ints("lockList", most).Where(uid => player.FindChar(uid) != null));
        player.Locked.ExceptWith(call.Request.Ints("unlockList", most));
    }

    private static void SetParty(Call call)
    {
        List<Party> parties = call.Player.Parties;
        JsonElement list = call.Request.Value("partyList");
        if (list.ValueKind != JsonValueKind.Array || list.GetArrayLength() > parties.Count)
        {
            throw new UnreadableException("no list of parties");
        }
        int i = 0;
        foreach (JsonElement entry in list.EnumerateArray())
        {
            parties[i++] = Read(entry, call.Player);
        }
    }

    private static void ChangeLeader(Call call)
    {
        Character leader = call.Player.FindChar(call.Request.Int("charUID")) ?? throw new RefusedException(Texts.NotYours);
        call.Player.LeaderUid = leader.Uid;
        call.Reply["UID"] = call.Player.Uid;
    }

    private static Party Read(JsonElement entry, Account player)
    {
        var party = new Party
        {
            CharLeader = Request.IntOf(entry, "charLeader"),
            FriendSlot = Request.IntOf(entry, "friendSlot"),
            CharUid = entry.TryGetProperty("charUID", out JsonElement uids) && uids.ValueKind == JsonValueKind.Array
                ? [.. uids.EnumerateArray().Select(static uid => Request.ToInt(uid, "charUID"))]
                : [],
        };
        if (party.CharUid.Length != Party.Slots || party.CharLeader is < 0 or >= Party.Slots
            || party.FriendSlot is < 0 or >= Party.Slots)
        {
            throw new UnreadableException("no party");
        }
        int[] members = [.. party.CharUid.Where(static uid => uid != 0)];
        return Party.Allows(members) && members.All(uid => player.FindChar(uid) != null)
            ? party
            : throw new RefusedException(Texts.NotYours);
    }
}

internal sealed partial class Account
{
    public int LeaderUid { get; set; }

    /// <summary>
    /// The character whom others see: the one that the player has chosen, or the leader of the first party.
    /// </summary>
    public Character? Leader => FindChar(LeaderUid) ?? FindChar(Parties[0].CharUid[Parties[0].CharLeader]);

    public List<Party> Parties { get; set; } = [new(), new(), new(), new(), new()];
}
