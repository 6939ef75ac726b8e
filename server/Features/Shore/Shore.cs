using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>The islands of a chapter: who is there, and what they have gathered in the shed on the pier.</summary>
internal sealed class Shore
{
    /// <summary>The names of the two places in the harbour. All others are named after their zones.</summary>
    public const string Leader = "leader", Keeper = "warehouse";

    private const int Hour = 3600, HoursOfYield = 4, HoursPerFind = 2;

    /// <summary>For how many hours everybody gathers: without a keeper, with one, and with one who has a talent for it.</summary>
    private const int HoursAlone = 24, HoursKept = 36, HoursWellKept = 48;

    /// <summary>
    /// The chance of a find for somebody whose yield is the island's money, and how strongly it grows with the yield.
    /// Any six characters find about twenty things a day; skilled ones with a good leader find a third more.
    /// </summary>
    private const double FindChance = 0.28, Keenness = 1.5;

    /// <summary>
    /// After this long without something rare, the next find is rare. So a player who comes every day gets one within
    /// five days.
    /// </summary>
    private const int TreasureSeconds = 4 * 24 * Hour, Rare = 5;

    public long OpenTime { get; set; }

    /// <summary>Who is at which place.</summary>
    public SortedDictionary<string, Explorer> Places { get; set; } = [];

    /// <summary>The money in the shed.</summary>
    public int Money { get; set; }

    /// <summary>The things in the shed.</summary>
    public List<Reward> Finds { get; set; } = [];

    /// <summary>Adds to the shed what everybody has gathered since the last call, in whole hours.</summary>
    public void Settle(Call call, int chapter)
    {
        ShoreRow map = call.Tables.Shores[chapter];
        int hours = HoursFor(call);
        (int mostThings, int mostMoney) = RoomIn(map, hours);
        foreach (int zone in map.Zone)
        {
            if (!Places.TryGetValue($"{zone}", out Explorer? explorer))
            {
                continue;
            }
            IslandRow island = map.Island(zone);
            int yield = Yield(call, explorer, island);
            (long paid, explorer.MoneyTime) = Gathered(explorer.MoneyTime, call.Seconds, Hour, hours);
            Money = (int)Math.Min(Money + paid * yield / HoursOfYield, Math.Max(Money, mostMoney));
            (long finds, explorer.ItemTime) = Gathered(explorer.ItemTime, call.Seconds, HoursPerFind * Hour, hours / HoursPerFind);
            for (; finds > 0 && Finds.Count < mostThings; finds--)
            {
                if (call.Chance() < FindChance * Math.Pow((double)yield / island.Money, Keenness))
                {
                    Finds.Add(Find(call, island));
                }
            }
        }
    }

    public JsonObject ToJson(Call call, int chapter)
    {
        ShoreRow map = call.Tables.Shores[chapter];
        (int things, int money) = RoomIn(map, HoursFor(call));
        return new()
        {
            ["map"] = chapter,
            ["openTime"] = OpenTime,
            ["totalChar"] = Places.Count,
            ["moneyLimit"] = money,
            ["itemLimit"] = things,
            ["waiting"] = Money + Finds.Count > 0 ? 1 : 0, // Something is in the shed, even if nobody is ashore now.
            ["zone"] = new JsonObject(Places.Select(place => KeyValuePair.Create(place.Key, (JsonNode?)new JsonObject
            {
                ["UID"] = place.Value.Uid,
                ["ID"] = call.Player.FindChar(place.Value.Uid)?.Id ?? 0,
                ["type"] = place.Key == Leader ? 2 : place.Key == Keeper ? 3 : 1,
                ["updatedTime"] = place.Value.Since,
                ["moneyTime"] = place.Value.MoneyTime,
                ["itemTime"] = place.Value.ItemTime,
            }))),
        };
    }

    /// <summary>
    /// How many steps have passed, and the time up to which they are counted now. If the clock was ahead before,
    /// counting starts again now.
    /// </summary>
    private static (long Count, long Since) Gathered(long since, long now, int step, int most)
    {
        long passed = Math.Max(0, now - since);
        return (Math.Min(passed / step, most), now - passed % step);
    }

    private static (int Things, int Money) RoomIn(ShoreRow map, int hours)
    {
        int members = map.Zone.Count(zone => zone != map.LeaderZone);
        return (members * hours / 3, members * hours / 2 * map.Zone.Max(zone => map.Island(zone).Money));
    }

    private static Reward Find(Call call, IslandRow island)
    {
        int kind = Rare;
        // If the clock was ahead before, the player shouldn't have to wait until it gets there again.
        call.Player.LastTreasure = Math.Min(call.Player.LastTreasure, call.Seconds);
        if (call.Seconds - call.Player.LastTreasure < TreasureSeconds)
        {
            double luck = call.Chance() * call.Tables.ShoreOdds.Values.Sum();
            kind = call.Tables.ShoreOdds.First(odds => (luck -= odds.Value) < 0).Key;
        }
        if (kind == Rare)
        {
            call.Player.LastTreasure = call.Seconds;
        }
        IReadOnlyList<Reward> pool = call.Tables.ShorePools[island.ItemPool[kind]];
        return pool[(int)(call.Chance() * pool.Count)];
    }

    /// <summary>
    /// The money that a character earns there in four hours. Clients show it in advance, so both must compute it in the
    /// same order, in single precision.
    /// </summary>
    private int Yield(Call call, Explorer explorer, IslandRow island)
    {
        int power = PowerOf(call, explorer), leads = PowerOf(call, Places.GetValueOrDefault(Leader));
        int rate = RateOf(call, explorer, "member") + RateOf(call, Places.GetValueOrDefault(Leader), "leader");
        float share = (float)power * island.Money / ((float)power + island.Money);
        return (int)((leads / (leads + 12000f) + 1) * ((rate / 100f + 1) * share));
    }

    private int HoursFor(Call call) => Places.GetValueOrDefault(Keeper) is not { } keeper ? HoursAlone
        : KnackOf(call, keeper)?.Type == "warehouse" ? HoursWellKept : HoursKept;

    private static int PowerOf(Call call, Explorer? explorer) => call.Player.FindChar(explorer?.Uid ?? 0) is { } friend
        ? ((call.Tables.Characters.GetValueOrDefault(friend.Id)?.Rare ?? 0) + 10) * (friend.Level + 50) : 0;

    private static int RateOf(Call call, Explorer? explorer, string place) =>
        KnackOf(call, explorer) is { } knack && knack.Type == place ? knack.Modifier.MoneyGainUp : 0;

    private static KnackRow? KnackOf(Call call, Explorer? explorer)
    {
        CharacterRow? row = call.Tables.Characters.GetValueOrDefault(call.Player.FindChar(explorer?.Uid ?? 0)?.Id ?? 0);
        return call.Tables.Knacks.GetValueOrDefault(row?.ExploreSkill ?? 0);
    }
}
