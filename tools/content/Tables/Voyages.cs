using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Content.Tables;

/// <summary>The charts of all voyages: their stations, what waits there, and how strong the enemies are.</summary>
public sealed class Voyages : ITableSource
{
    /// <summary>Kinds of voyages: part of the story, or repeated every day.</summary>
    private const int Tale = 10, Daily = 2;

    /// <summary>The distance between stations, how far they are from the middle of the chart, and the lowest y.</summary>
    private const double Leg = 480, Aside = 170, Fork = 330, Lowest = -1250;

    /// <summary>Random enemies come on top of the others, so they only have this share of the usual strength.</summary>
    private const double ChancePart = 0.6;

    private const string FightMusic = "BGM/ShipBattle";

    private static readonly Dictionary<string, int> Sights = new() { ["kitchen"] = 115, ["furnace"] = 116, ["hearts"] = 117, ["?"] = 104 };

    public IEnumerable<Document> Documents(Larder larder)
    {
        JsonElement rules = larder.Json("data/voyages.json");
        JsonElement[] chapters = [.. rules.GetProperty("chapters").EnumerateArray()];
        int[] tale = [.. chapters.Where(static chapter => !Is(chapter, "weekends") && !Is(chapter, "daily"))
            .SelectMany(static chapter => chapter.GetProperty("voyages").EnumerateArray()).Select(Id)];
        var voyages = new JsonObject();
        foreach (JsonElement chapter in chapters)
        {
            foreach (JsonElement voyage in chapter.GetProperty("voyages").EnumerateArray())
            {
                voyages[$"{Id(voyage)}"] = Voyage(rules, chapter, voyage, tale);
            }
        }
        yield return new("KZ_AirshipQuestTable", new JsonObject { ["airshipQuest"] = voyages });
    }

    private static JsonObject Voyage(JsonElement rules, JsonElement chapter, JsonElement voyage, int[] tale)
    {
        int id = Id(voyage), group = Id(chapter);
        bool isDaily = Is(chapter, "daily"), isTale = tale.Contains(id);
        int like = isTale ? id : voyage.GetProperty("like").GetInt32(), place = Array.IndexOf(tale, like);
        double strength = voyage.GetProperty("strength").GetDouble();
        var written = new JsonObject
        {
            ["id"] = id,
            ["nameID"] = id,
            ["icon"] = IconOf(voyage),
            ["groupNameID"] = group,
            ["groupIcon"] = chapter.GetProperty("icon").GetInt32(),
            ["world"] = isDaily ? 1 : 0,
            ["chapter"] = group / 100,
            ["type"] = isDaily ? Daily : Tale,
            ["flightMiles"] = (voyage.TryGetProperty("flightMiles", out JsonElement miles) ? miles : rules.GetProperty("flightMiles")).GetInt32(),
            ["depend"] = !isTale ? like : place > 0 ? tale[place - 1] : 0,
            ["bg"] = $"Airship/Chart{chapter.GetProperty("sky").GetInt32()}",
            ["bgm"] = isDaily ? "BGM/Airship" : "BGM/Voyage",
            ["point"] = Stations(rules, voyage, strength, id),
            ["pool"] = JsonSerializer.SerializeToNode(rules.GetProperty("chance")),
            ["reward"] = isDaily ? null : JsonSerializer.SerializeToNode(rules.GetProperty("flown")),
            ["firstReward"] = JsonSerializer.SerializeToNode(rules.GetProperty("firstReward")),
        };
        foreach (JsonNode? chance in written["pool"]!.AsArray().Where(static chance => chance!["enemy"] != null))
        {
            chance!["enemy"] = new JsonObject
            {
                ["enemy"] = (int)chance["enemy"]!,
                ["rate"] = Rate(strength * ChancePart),
                ["bgm"] = FightMusic,
            };
        }
        if (Is(chapter, "weekends"))
        {
            written["time"] = new JsonArray(
                new JsonObject { ["week"] = 6, ["endHour"] = "23:59:59" }, new JsonObject { ["week"] = 0, ["endHour"] = "23:59:59" });
        }
        return written;
    }

    private static JsonObject Stations(JsonElement rules, JsonElement voyage, double strength, int seed)
    {
        string[][] way = [.. voyage.GetProperty("way").EnumerateArray().Select(static stop => stop.GetString()!.Split('/'))];
        var stations = new JsonObject();
        (double x, double y) = (0, Lowest);
        int first = 0;
        for (int stop = 0; stop < way.Length; stop++)
        {
            // Next to a fork the route is in the middle; elsewhere it swings from side to side.
            bool nearFork = way[Math.Max(0, stop - 1)].Length > 1 || way[Math.Min(way.Length - 1, stop + 1)].Length > 1;
            double next = way[stop].Length > 1 ? Fork : nearFork ? 0 : stop % 2 == 0 ? -Aside : Aside;
            double across = stop == 0 ? 0 : Math.Abs(next - (way[stop - 1].Length > 1 ? Fork : x));
            (x, y) = (next, y + (stop == 0 ? 0 : Math.Sqrt((Leg * Leg) - (across * across))));
            for (int i = 0; i < way[stop].Length; i++)
            {
                JsonObject station = Station(rules, voyage, way[stop][i], stop, strength, seed);
                station["id"] = first + i;
                station["pos"] = new JsonArray((int)(way[stop].Length > 1 && i == 0 ? -x : x), (int)y);
                station["IconPos"] = new JsonArray(0, 0);
                station["nextPoint"] = new JsonArray([.. stop + 1 == way.Length
                    ? []
                    : Enumerable.Range(first + way[stop].Length, way[stop + 1].Length).Select(static id => (JsonNode)id)]);
                stations[$"{first + i}"] = station;
            }
            first += way[stop].Length;
        }
        return stations;
    }

    private static JsonObject Station(JsonElement rules, JsonElement voyage, string what, int stop, double strength, int seed)
    {
        int learned = rules.GetProperty("learned").GetInt32();
        if (what[0] == '!')
        {
            int enemy = int.Parse(what[1..], CultureInfo.InvariantCulture);
            JsonElement won = rules.GetProperty("won"), way = voyage.GetProperty("way");
            int enemies = way.EnumerateArray().Count(static place => place.GetString()![0] == '!'), places = way.GetArrayLength() - 1 - enemies;
            return new()
            {
                ["questIcon"] = EnemyShips.FirstIcon + enemy,
                ["exp"] = won.GetProperty("exGachaCount").GetInt32() - (learned * places / enemies),
                ["enemy"] = enemy,
                ["rate"] = Rate(strength),
                ["bgm"] = FightMusic,
                ["reward"] = JsonSerializer.SerializeToNode(won),
            };
        }
        var station = new JsonObject
        {
            ["questIcon"] = Sights.TryGetValue(what, out int sight) ? sight : int.Parse(what, CultureInfo.InvariantCulture),
            ["exp"] = stop == 0 ? 0 : learned,
        };
        if (what == "?")
        {
            station["random"] = 1;
        }
        else if (rules.GetProperty("brings").TryGetProperty(what, out JsonElement brings))
        {
            station["reward"] = JsonSerializer.SerializeToNode(brings[seed % brings.GetArrayLength()]);
        }
        else if (stop == 1)
        {
            station["reward"] = new JsonObject { ["exGacha"] = voyage.GetProperty("material").GetInt32(), ["count"] = 2 };
        }
        return station;
    }

    private static JsonArray Rate(double strength) => new(
        Math.Round(strength, 3), Math.Round(strength, 3), Math.Round((1 + strength) / 2, 3), Math.Round(strength, 3));

    /// <summary>The icon of the last station: its enemy or its place.</summary>
    private static int IconOf(JsonElement voyage)
    {
        JsonElement way = voyage.GetProperty("way");
        string last = way[way.GetArrayLength() - 1].GetString()!;
        return last[0] == '!'
            ? EnemyShips.FirstIcon + int.Parse(last[1..], CultureInfo.InvariantCulture)
            : int.Parse(last, CultureInfo.InvariantCulture);
    }

    private static bool Is(JsonElement record, string what) => record.TryGetProperty(what, out _);

    private static int Id(JsonElement record) => record.GetProperty("id").GetInt32();
}
