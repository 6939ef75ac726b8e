using System.Text.Json;

namespace Lanterns.Server;

/// <summary>Where the ship can fly, and what lies on the way.</summary>
internal sealed record VoyageRow
{
    public int Id { get; init; }

    public int Stamina { get; init; }

    /// <summary>Without them, it costs a ticket.</summary>
    public int FlightMiles { get; init; }

    public int TicketId { get; init; }

    public int TicketCount { get; init; }

    /// <summary>The voyage that has to be flown before.</summary>
    public int Depend { get; init; }

    /// <summary>None: always.</summary>
    public IReadOnlyList<VoyageTime> Time { get; init; } = [];

    public IReadOnlyDictionary<string, StationRow> Point { get; init; } = new Dictionary<string, StationRow>();

    /// <summary>What chance may put at a station.</summary>
    public IReadOnlyList<PoolRow> Pool { get; init; } = [];

    public JsonElement? FirstReward { get; init; }

    /// <summary>What a good voyage leaves over, while a great beast is about.</summary>
    public JsonElement? Reward { get; init; }

    public IReadOnlyDictionary<int, StationRow> Stations => field ??= Point.Values.ToDictionary(static station => station.Id);

    /// <summary>Tables write a ticket's number under a name of its own where money lies beside it.</summary>
    public static Reward Read(JsonElement written)
    {
        Reward reward = written.Deserialize<Reward>(Json.Tables)!;
        return written.TryGetProperty("exGachaCount", out JsonElement count) ? reward with { Count = count.GetInt32() } : reward;
    }

    public bool IsOn(DateTimeOffset now) => Time.Count == 0 || Time.Any(time => time.Holds(now.UtcDateTime));

    /// <summary>Chance decides now what waits where.</summary>
    public Voyage Begin(Func<double> chance)
    {
        var voyage = new Voyage { Quest = Id };
        foreach (StationRow station in Stations.Values.Where(station => station.Random > 0 && Pool.Count > 0))
        {
            voyage.Picks[station.Id] = (int)(chance() * Pool.Count);
        }
        return voyage;
    }

    public JsonElement? RewardAt(int station, Voyage voyage) =>
        voyage.Picks.TryGetValue(station, out int pick) ? Pool[pick].Reward : Stations[station].Reward;

    /// <summary>From the start to the end. A next station that doesn't exist ends it.</summary>
    /// <param name="choices">where it forks, the station that was chosen</param>
    public IEnumerable<int> Way(IReadOnlyCollection<int> choices)
    {
        var left = new Queue<int>(choices);
        int station = 0;
        for (int flown = 0; flown < Stations.Count && Stations.TryGetValue(station, out StationRow? here); flown++)
        {
            yield return station;
            if (here.NextPoint.Count == 0)
            {
                yield break;
            }
            station = here.NextPoint.Count == 1 ? here.NextPoint[0]
                : left.TryDequeue(out int chosen) && here.NextPoint.Contains(chosen) ? chosen
                : throw new UnreadableException($"voyage {Id} doesn't go on there from {station}");
        }
    }
}

internal sealed record StationRow
{
    public int Id { get; init; }

    /// <summary>What the ship learns there.</summary>
    public int Exp { get; init; }

    public double Random { get; init; }

    public IReadOnlyList<int> NextPoint { get; init; } = [];

    public JsonElement? Reward { get; init; }
}

internal sealed record PoolRow
{
    public JsonElement? Reward { get; init; }
}

/// <summary>A time at which the ship can cast off. What isn't set asks for nothing.</summary>
internal sealed record VoyageTime
{
    public string StartTime { get; init; } = "";

    public string EndTime { get; init; } = "";

    /// <summary>The weekday, from Sunday on; -1: any.</summary>
    public int Week { get; init; } = -1;

    public string StartHour { get; init; } = "";

    public string EndHour { get; init; } = "";

    public bool Holds(DateTime now) =>
        (StartTime.Length == 0 || TableTime.Read(StartTime) <= now) && (EndTime.Length == 0 || now <= TableTime.Read(EndTime))
        && (Week < 0 || Week == (int)now.DayOfWeek)
        && (StartHour.Length == 0 || TimeSpan.Parse(StartHour, System.Globalization.CultureInfo.InvariantCulture) <= now.TimeOfDay)
        && (EndHour.Length == 0 || now.TimeOfDay <= TimeSpan.Parse(EndHour, System.Globalization.CultureInfo.InvariantCulture));
}
