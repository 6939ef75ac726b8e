using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Voyages of the player's ship, from station to station. Each station has a reward.</summary>
internal sealed class Voyages : Feature
{
    /// <summary>How many choices of a route clients may report.</summary>
    private const int MostForks = 20;

    private static readonly Text NoCrew = new(
        "船上沒有人。", "乗組員がいません。", "船上没有人。", "There's nobody aboard.");

    private static readonly Text Found = new("航程的收穫", "航海のおみやげ", "航程的收获", "Found on a voyage");

    public override void AddTo(Verbs verbs)
    {
        verbs.Act("enter_airship_quest", CastOff, static call => call.Reply["quest"] = UnderWay(call), isSealed: true);
        verbs.Act("complete_airship_quest", ComeHome, TellShip, isSealed: true);
    }

    public override void TellLogin(Call call) => call.Reply["airshipQuestClear"] = Json.Numbers(call.Player.Ship.Flown);

    /// <summary>The current voyage; null when there is none.</summary>
    public static JsonObject? UnderWay(Call call) =>
        call.Tables.Voyages.TryGetValue(call.Player.Ship.Voyage.Quest, out VoyageRow? voyage) ? Describe(voyage, call.Player.Ship.Voyage) : null;

    private static JsonObject Describe(VoyageRow voyage, Voyage flown) => new()
    {
        ["id"] = voyage.Id,
        ["complete"] = 0,
        ["castOff"] = flown.CastOff,
        ["randomID"] = Json.Counts(flown.Picks),
        ["reward"] = new JsonObject(voyage.Stations.Keys
            .Select(station => KeyValuePair.Create($"{station}", Written(voyage.RewardAt(station, flown))))
            .Where(static station => station.Value != null)),
    };

    /// <summary>Whoever asks for the voyage that is under way flies on, and doesn't pay again.</summary>
    private static void CastOff(Call call)
    {
        VoyageRow voyage = Find(call);
        if (call.Player.Ship.Voyage.Quest != voyage.Id)
        {
            Begin(call, voyage);
        }
        call.Reply["UID"] = call.Player.Uid;
        Balance.Tell(call, call.Tables.Ship.FlightMiles, voyage.TicketId);
        call.Reply["newStamina"] = call.Player.StaminaNow(call);
    }

    private static void Begin(Call call, VoyageRow voyage)
    {
        Account player = call.Player;
        Ship ship = player.Ship;
        if (!player.Rooms.Contains(Airship.Switch) || !voyage.IsOn(call.Now) || (voyage.Depend > 0 && !ship.Flown.Contains(voyage.Depend)))
        {
            throw new RefusedException(Texts.NotOpen);
        }
        if (ship.Crews.Values.SelectMany(static crew => crew).All(uid => player.FindChar(uid) == null))
        {
            throw new RefusedException(NoCrew);
        }
        if (!player.Stamina.Take(voyage.Stamina, call.Now, call.Tables.Rank(player.Rank).Stamina, Account.StaminaSeconds))
        {
            throw new RefusedException(Texts.TooLittleStamina);
        }
        player.TakeSpecialTicket(call.Tables.Ship.FlightMiles, voyage.FlightMiles);
        player.TakeSpecialTicket(voyage.TicketId, voyage.FlightMiles > 0 ? 0 : voyage.TicketCount);
        ship.Voyage = voyage.Begin(call.Chance);
        ship.Voyage.CastOff = call.Seconds;
    }

    private static void ComeHome(Call call)
    {
        Account player = call.Player;
        Ship ship = player.Ship;
        VoyageRow voyage = Find(call);
        if (ship.Voyage.Quest != voyage.Id)
        {
            throw new RefusedException(Texts.NotYours);
        }
        Voyage flown = ship.Voyage;
        ship.Voyage = new();
        call.Reply["UID"] = player.Uid;
        var rewards = new List<JsonElement>();
        Reward[] saved = [];
        if (call.Request.Int("win") == 0)
        {
            saved = [new() { SpecialTicket = call.Tables.Ship.FlightMiles, Count = voyage.FlightMiles / 2 }];
        }
        else
        {
            int[] passed = [.. voyage.StationsPassed(call.Request.Ints("selectPoint", MostForks))];
            rewards.AddRange(passed.Select(station => voyage.RewardAt(station, flown)).OfType<JsonElement>());
            int learned = passed.Sum(station => voyage.Stations[station].Exp);
            ship.Devices[Ship.Itself] = Account.Sum(ship.Devices.GetValueOrDefault(Ship.Itself), learned);
            bool isFirst = ship.Flown.Add(voyage.Id);
            if (voyage.Reward is { } wind && GreatBeasts.IsAbout(call))
            {
                rewards.Add(wind);
            }
            call.Reply["reward"] = new JsonArray([.. rewards.Select(static reward => Written(reward))]);
            if (isFirst && voyage.FirstReward is { } first)
            {
                rewards.Add(first);
                call.Reply["firstReward"] = Written(first);
            }
        }
        Give(call, [.. saved, .. rewards.Select(VoyageRow.Read)]);
    }

    private static void TellShip(Call call)
    {
        call.Reply["deviceExp"] = call.Player.Ship.Devices.GetValueOrDefault(Ship.Itself);
        call.Reply["quest"] = UnderWay(call);
    }

    /// <summary>Gives the rewards. Those for which there is no room go to the present box.</summary>
    private static void Give(Call call, Reward[] rewards)
    {
        Account player = call.Player;
        var aboard = new List<Character>();
        foreach (Reward reward in rewards)
        {
            if (player.HasRoomFor(reward))
            {
                aboard.AddRange(player.Receive(reward, call.Now));
            }
            else
            {
                player.AddGift(Found, reward, call.Now);
            }
        }
        Balance.Tell(call, rewards.Select(static reward => reward.SpecialTicket));
        Balance.TellItems(call, rewards.Select(static reward => reward.Item));
        call.Reply["newCharacter"] = new JsonArray([.. aboard.Select(static character => character.ToJson())]);
        call.Reply["charDataTS"] = player.CharStamp;
    }

    private static VoyageRow Find(Call call) =>
        call.Tables.Voyages.GetValueOrDefault(call.Request.Int("questID")) ?? throw new RefusedException(Texts.NotOpen);

    private static JsonNode? Written(JsonElement? reward) => reward is { } given ? JsonSerializer.SerializeToNode(given) : null;
}

/// <summary>The voyage that a ship is on.</summary>
internal sealed class Voyage
{
    /// <summary>The voyage's id; 0 if there is none.</summary>
    public int Quest { get; set; }

    /// <summary>
    /// When it began. Clients use it to see whether the progress that they have saved belongs to this voyage.
    /// </summary>
    public long CastOff { get; set; }

    /// <summary>What was drawn for each station: its index in the voyage's pool.</summary>
    public SortedDictionary<int, int> Picks { get; set; } = [];
}

internal sealed partial class Ship
{
    /// <summary>The number that stands for the whole ship among its devices.</summary>
    public const int Itself = 99;

    public Voyage Voyage { get; set; } = new();

    /// <summary>The ids of voyages that were won.</summary>
    public SortedSet<int> Flown { get; set; } = [];
}
