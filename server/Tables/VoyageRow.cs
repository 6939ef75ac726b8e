using System.Text.Json;

namespace Lanterns.Server;

/// <summary>A voyage that the ship can fly, with its stations.</summary>
internal sealed record VoyageRow
{
    public int Id { get; init; }

    public int Stamina { get; init; }

    /// <summary>The miles that it costs. If 0, it costs tickets instead.</summary>
    public int FlightMiles { get; init; }

    public int TicketId { get; init; }

    public int TicketCount { get; init; }

    /// <summary>The voyage that has to be won before.</summary>
    public int Depend { get; init; }

    /// <summary>When it is open; always, if there are none.</summary>
    public IReadOnlyList<VoyageTime> Time { get; init; } = [];

    public IReadOnlyDictionary<string, StationRow> Point { get; init; } = new Dictionary<string, StationRow>();

    /// <summary>The rewards for stations with a random one.</summary>
    public IReadOnlyList<PoolRow> Pool { get; init; } = [];

    public JsonElement? FirstReward { get; init; }

    /// <summary>An additional reward for winning it while there is a great beast.</summary>
    public JsonElement? Reward { get; init; }

    public IReadOnlyDictionary<int, StationRow> Stations => field ??= Point.Values.ToDictionary(static station => station.Id);

    /// <summary>Reads a reward, in which the number of tickets may have its own name.</summary>
    public static Reward Read(JsonElement written)
    {
        Reward reward = written.Deserialize<Reward>(Json.Tables)!;
        return written.TryGetProperty("exGachaCount", out JsonElement count) ? reward with { Count = count.GetInt32() } : reward;
    }

    public bool IsOn(DateTimeOffset now) => Time.Count == 0 || Time.Any(time => time.Holds(now.UtcDateTime));

    /// <summary>Starts the voyage, and draws the random rewards.</summary>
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

    /// <summary>The stations from the start to the end. It also ends where the next station doesn't exist.</summary>
    /// <param name="choices">the stations that were chosen at forks</param>
    public IEnumerable<int> StationsPassed(IReadOnlyCollection<int> choices)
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

    /// <summary>The ship's experience for reaching it.</summary>
    public int Exp { get; init; }

    public double Random { get; init; }

    public IReadOnlyList<int> NextPoint { get; init; } = [];

    public JsonElement? Reward { get; init; }
}

internal sealed record PoolRow
{
    public JsonElement? Reward { get; init; }
}

/// <summary>A time at which something is open. Members that aren't set are no condition.</summary>
internal sealed record VoyageTime
{
    public string StartTime { get; init; } = "";

    public string EndTime { get; init; } = "";

    /// <summary>The weekday, from 0 for Sunday; -1 for any.</summary>
    public int Week { get; init; } = -1;

    public string StartHour { get; init; } = "";

    public string EndHour { get; init; } = "";

    public bool Holds(DateTime now) =>
        TableTime.IsBetween(StartTime, EndTime, now)
        && (Week < 0 || Week == (int)now.DayOfWeek)
        && (StartHour.Length == 0 || TimeSpan.Parse(StartHour, System.Globalization.CultureInfo.InvariantCulture) <= now.TimeOfDay)
        && (EndHour.Length == 0 || now.TimeOfDay <= TimeSpan.Parse(EndHour, System.Globalization.CultureInfo.InvariantCulture));
}
