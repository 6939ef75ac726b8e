using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>The player's own ship: who works on which device, and improving devices and skills.</summary>
internal sealed class Airship : Feature
{
    public const string Switch = "airshipEnabled";

    private const int Devices = 8, Seats = 5;

    /// <summary>
    /// The cogs that come with the ship, enough to improve a device or two. It also comes with the miles for the first
    /// voyage.
    /// </summary>
    private const int FirstCogs = 60;

    public override IEnumerable<Unlock> Unlocks => [Unlock.AfterQuest(10236, Switch)];

    public override void AddTo(Verbs verbs)
    {
        verbs.Act("set_airship_party", SetCrew, TellCrew);
        verbs.Act("airship_device_levelup", ImproveDevice, static call => Tell(call, call.Player.Ship.Devices, "airshipDevice"), isSealed: true);
        verbs.Act("airship_skill_levelup", ImproveSkill, static call => Tell(call, call.Player.Ship.Skills, "skillID"), isSealed: true);
    }

    public override void TellLogin(Call call)
    {
        GiveEquipment(call);
        Ship ship = call.Player.Ship;
        call.Reply["airship"] = new JsonObject
        {
            ["party"] = new JsonObject(Enumerable.Range(1, Devices).Select(device =>
                KeyValuePair.Create($"{device}", (JsonNode?)Json.Numbers(CrewOf(call.Player, device))))),
            ["device"] = Experience(ship.Devices),
            ["skill"] = Experience(ship.Skills),
            ["quest"] = Voyages.UnderWay(call),
        };
        // Another feature may have added this list before the ship's tickets were there.
        call.Reply["exGachaTicket"] = Json.Counts(call.Player.SpecialTickets);
    }

    /// <summary>Quests also bring miles for the player's own ship.</summary>
    public override void EnterQuest(Call call, QuestRow quest)
    {
        if (call.Player.Rooms.Contains(Switch))
        {
            ShipRow row = call.Tables.Ship;
            int have = call.Player.SpecialTickets.GetValueOrDefault(row.FlightMiles);
            call.Player.SpecialTickets[row.FlightMiles] =
                Math.Max(have, Math.Min(row.FlightMilesLimit, have + quest.StaminaAt(call.Now)));
            // Now, as not every quest is won.
            Balance.TellTickets(call.Reply, call.Player, row.FlightMiles);
        }
    }

    public override void TellSpoils(Call call, Spoils spoils)
    {
        GiveEquipment(call);
        call.Reply["exGachaTicket"] = Json.Counts(call.Player.SpecialTickets);
    }

    private static void GiveEquipment(Call call)
    {
        Account player = call.Player;
        if (!player.Ship.IsFitted && player.Rooms.Contains(Switch))
        {
            player.Ship.IsFitted = true;
            ShipRow row = call.Tables.Ship;
            player.AddSpecialTicket(row.FlightMiles, call.Tables.Voyages.Values.MinBy(static voyage => voyage.Id)?.FlightMiles ?? 0);
            player.AddSpecialTicket(row.ExpItemId, FirstCogs);
        }
    }

    /// <summary>Characters who don't exist, or work on another device, are left out.</summary>
    private static void SetCrew(Call call)
    {
        Account player = call.Player;
        int device = call.Request.Int("slot");
        if (device is < 1 or > Devices)
        {
            throw new RefusedException(Texts.NotOpen);
        }
        int[] chosen = [.. Enumerable.Range(0, Seats).Select(static i => $"charUID{i}").Where(call.Request.Has).Select(call.Request.Int)];
        HashSet<int> busy = [.. Enumerable.Range(1, Devices).Where(other => other != device).SelectMany(other => CrewOf(player, other))];
        player.Ship.Crews[device] = [.. chosen.Distinct().Where(uid => player.FindChar(uid) != null && !busy.Contains(uid))];
        call.Reply["UID"] = player.Uid;
    }

    private static void TellCrew(Call call) => call.Reply["party"] = Json.Numbers(CrewOf(call.Player, call.Request.Int("slot")));

    private static void ImproveDevice(Call call)
    {
        int device = call.Request.Int("airshipDevice");
        Improve(call, call.Player.Ship.Devices, device, device is < 1 or > Devices ? 0 : call.Tables.ShipDevices.GetValueOrDefault(device));
    }

    private static void ImproveSkill(Call call)
    {
        int skill = call.Request.Int("skillID");
        Improve(call, call.Player.Ship.Skills, skill, call.Tables.ShipSkills.GetValueOrDefault(skill));
    }

    /// <param name="experience">the experience of all devices, or of all skills</param>
    /// <param name="levels">how many levels it has; 0 if it doesn't exist</param>
    private static void Improve(Call call, SortedDictionary<int, int> experience, int id, int levels)
    {
        Account player = call.Player;
        ShipRow row = call.Tables.Ship;
        int exp = experience.GetValueOrDefault(id), level = Math.Min(row.LevelOf(exp), levels - 1), target = call.Request.Int("targetLevelIndex");
        if (!player.Rooms.Contains(Switch) || levels == 0)
        {
            throw new RefusedException(Texts.NotOpen);
        }
        if (target <= level || target >= Math.Min(levels, row.LevelTable.Count))
        {
            throw new RefusedException(Texts.CantGrow);
        }
        player.PayMoney(row.LevelTable.Skip(level + 1).Take(target - level).Sum(static step => step.Price));
        player.TakeSpecialTicket(row.ExpItemId, row.LevelTable[target].Exp - exp);
        experience[id] = row.LevelTable[target].Exp;
        call.Reply["UID"] = player.Uid;
        Balance.Tell(call, row.ExpItemId);
    }

    /// <param name="field">names the device or skill in the request</param>
    private static void Tell(Call call, SortedDictionary<int, int> experience, string field) =>
        call.Reply["newExp"] = experience.GetValueOrDefault(call.Request.Int(field));

    private static List<int> CrewOf(Account player, int device) =>
        [.. player.Ship.Crews.GetValueOrDefault(device, []).Where(uid => player.FindChar(uid) != null)];

    private static JsonObject Experience(SortedDictionary<int, int> things) => new(things.Select(static thing =>
        KeyValuePair.Create($"{thing.Key}", (JsonNode?)new JsonObject { ["exp"] = thing.Value })));
}

/// <summary>A player's ship. Voyages add their own part to this class.</summary>
internal sealed partial class Ship
{
    /// <summary>The characters who work on each device, in their order.</summary>
    public SortedDictionary<int, List<int>> Crews { get; set; } = [];

    /// <summary>Experience by device; 99 is the ship itself.</summary>
    public SortedDictionary<int, int> Devices { get; set; } = [];

    public SortedDictionary<int, int> Skills { get; set; } = [];

    /// <summary>The cogs and miles that come with the ship were given.</summary>
    public bool IsFitted { get; set; }
}

internal sealed partial class Account
{
    public Ship Ship { get; set; } = new();
}
