using Lanterns.App;
using Lanterns.FightTool;
using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Flies new voyages first, otherwise the longest possible one.</summary>
internal sealed class Voyages : Activity
{
    /// <summary>
    /// Seconds in addition to the fights themselves: for the start and end, at each station, and around each fight.
    /// </summary>
    private const int Around = 15, AtStation = 3, AroundFight = 7;

    /// <summary>With this many materials for the furnace, the player prefers other finds.</summary>
    private const int Enough = 9;

    /// <summary>
    /// After a defeat, the player tries again once the ship is this much stronger, or when the fuel tank is full.
    /// </summary>
    private const float Growth = 1.06f;

    private readonly Dictionary<int, float> defeats = [];
    private readonly HashSet<int> tried = [];

    /// <summary>The crew stays where it is until then.</summary>
    private DateTime nextCrew;

    public Voyages(Player player)
        : base(player) => Session.Load(KZ_AirshipQuestTable.Instance, KZ_AirShipEnemyTable.Instance, JX_SmeltingItemTable.Instance);

    public override int Order => 410;

    public override bool HasSign => Data.airshipEnabled && Choice != null;

    private static KZ_AirShipDefine Ship => KZ_AirShipDefine.Instance;

    /// <summary>New voyages first, then the one that costs the most fuel.</summary>
    private KZ_AirShipQuestDefine? Choice => KZ_AirshipQuestTable.Instance.dataMap.Values.Where(IsPossible)
        .OrderBy(static voyage => KZ_AirshipQuestListClass.IsFlown(voyage.id)).ThenByDescending(static voyage => voyage.flightMiles)
        .ThenByDescending(static voyage => voyage.id).FirstOrDefault();

    public override bool Visit()
    {
        KZ_AirShipQuestDefine voyage = Choice!;
        if (nextCrew <= Session.Game.Clock.UtcNow)
        {
            nextCrew = Session.Game.Clock.UtcNow.AddDays(Player.Kind.ShipCrewDays);
            Player.Bridge.AssignCrew(
                [.. voyage.pointList.Values.Where(static station => station.enemy > 0)
                    .Select(static station => KZ_AirShipEnemyTable.Instance.Find(station.enemy)!)],
                Player.Kind.Habits);
        }
        if (Session.Ask<KZ_ClientEnterAirshipQuest>(request => request.Execute(voyage.id)) == null)
        {
            return false;
        }
        if (Player.Trials != null && tried.Add(voyage.id))
        {
            Player.Trials.Add(Try(voyage));
        }
        List<int> choices = [];
        bool isWon = Fly(voyage, choices, (Player.Kind.Habits.HasFlag(Habits.Skills) ? ShipHabits.Timing : ShipHabits.Quick)
            | (Player.Kind.Habits.HasFlag(Habits.Care) ? ShipHabits.Breaking : ShipHabits.Quick)
            | (Player.Kind.IsQuick ? ShipHabits.Quick : ShipHabits.Late));
        if (isWon)
        {
            defeats.Remove(voyage.id);
            Player.Meet($"\"{ST.s(KZ_AirshipQuestListClass.QuestNames + voyage.nameID)}\"");
        }
        else
        {
            defeats[voyage.id] = Bridge.Strength;
        }
        return Session.Ask<KZ_ClientCompleteAirshipQuest>(request => request.Execute(voyage.id, isWon ? 1 : 0, choices)) != null;
    }

    private bool IsPossible(KZ_AirShipQuestDefine voyage)
    {
        int miles = Data.GetExGachaTicketData(Ship.flightMiles).count;
        return KZ_AirshipQuestListClass.IsUnlocked(voyage) && KZ_AirshipQuestListClass.IsOpen(voyage) && voyage.flightMiles <= miles
            && (!defeats.TryGetValue(voyage.id, out float strength) || Bridge.Strength >= strength * Growth
                || miles + voyage.flightMiles > Ship.flightMilesLimit);
    }

    /// <param name="choices">receives the stations that were chosen at forks</param>
    /// <returns>whether the ship has reached the end</returns>
    private bool Fly(KZ_AirShipQuestDefine voyage, List<int> choices, ShipHabits habits)
    {
        Data.airshipData.AirshipHPClear();
        Session.Ledger.Spend(Around);
        for (int station = 0; VoyageStop.Next(voyage, station) is { Count: > 0 } next;)
        {
            station = next.MaxBy(Wish);
            if (next.Count > 1)
            {
                choices.Add(station);
            }
            Session.Ledger.Spend(AtStation);
            VoyageStop stop = VoyageStop.At(voyage, voyage.pointList[station], Data.airshipData);
            if (stop.Enemy > 0)
            {
                (_, bool isWon, float seconds, _) = Voyage.Meet(Session.Game, stop.Enemy, stop.Rates, habits);
                Session.Ledger.Spend(AroundFight + seconds);
                if (!isWon)
                {
                    return false;
                }
            }
        }
        return true;
    }

    /// <summary>Tries the voyage many times with today's ship: without mistakes, like most people, and like these with each device upgraded once.</summary>
    private VoyageTrial Try(KZ_AirShipQuestDefine voyage)
    {
        const int Flights = 40;
        ulong state = Session.Game.Random.State;
        Dictionary<int, int> devices = Data.airshipData.shipDeviceExp;
        Dictionary<int, int> now = new(devices);
        double careful = Won(ShipHabits.All), late = Won(ShipHabits.All | ShipHabits.Late);
        for (int device = 1; device <= AirshipStrength.DeviceCount; device++)
        {
            devices[device] = Ship.FindExpDefine(AirshipStrength.LevelOf(device) + 1)?.exp ?? devices.GetValueOrDefault(device);
        }
        double upgraded = Won(ShipHabits.All | ShipHabits.Late);
        devices.Clear();
        now.ToList().ForEach(device => devices[device.Key] = device.Value);
        Session.Game.Random.State = state;
        return new(voyage.id, (Session.Game.Clock.UtcNow - Careers.First).Days + 1, careful, late, upgraded);

        double Won(ShipHabits habits) => Enumerable.Range(0, Flights).Count(_ => Fly(voyage, [], habits)) * 100d / Flights;
    }

    /// <summary>Prefers materials for the furnace while there are few, then presents, then characters.</summary>
    private int Wish(int station)
    {
        int thing = Data.airshipData.QuestReward.GetValueOrDefault(station)?.exTicketID ?? 0;
        return JX_CharHeartSettingTable.Instance.heartItem.ContainsKey(thing) ? 2
            : JX_SmeltingItemTable.Instance.itemList.ContainsKey(thing) && Purse.Of(Data).Materials < Enough ? 3 : 1;
    }
}
