using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Content.Tables;

/// <summary>The player's ship: how it and its devices grow, what the crew adds, and how it fights.</summary>
public sealed class OwnShip : ITableSource
{
    private static readonly string[] Figures = ["hp", "atk", "def", "hel"];

    public IEnumerable<Document> Documents(Larder larder)
    {
        JsonElement ship = larder.Json("data/ship.json");
        yield return new("KZ_AirshipDefine", new JsonObject
        {
            ["flightMiles"] = ship.GetProperty("flightMiles").GetInt32(),
            ["flightMilesLimit"] = ship.GetProperty("flightMilesLimit").GetInt32(),
            ["expItemID"] = ship.GetProperty("expItemID").GetInt32(),
            ["levelTable"] = Curve(ship.GetProperty("levels")),
            ["shipLevelTable"] = Curve(ship.GetProperty("levels")),
            ["airship"] = new JsonArray([.. ship.GetProperty("forms").EnumerateArray().Select(Form)]),
        });
        yield return new("KZ_AirshipDeviceTable", new JsonObject
        {
            ["device"] = new JsonObject(ship.GetProperty("devices").EnumerateArray()
                .Select(device => KeyValuePair.Create(device.GetProperty("id").ToString(), (JsonNode?)Device(ship, device)))),
        });
    }

    private static JsonArray Curve(JsonElement rules)
    {
        var rows = new JsonArray();
        double total = 0;
        for (int level = 1; level <= rules.GetProperty("top").GetInt32(); level++)
        {
            total += level > 1 ? Step("cogs", level) : 0;
            rows.Add(new JsonObject
            {
                ["level"] = level,
                ["exp"] = (int)total,
                ["price"] = level > 1 ? (int)Math.Round(Step("price", level) / 10) * 10 : 0,
            });
        }
        return rows;

        double Step(string what, int level) =>
            Math.Round(rules.GetProperty(what).GetDouble() * Math.Pow(level, rules.GetProperty(what + "Bend").GetDouble()));
    }

    private static JsonObject Form(JsonElement form)
    {
        var written = new JsonObject
        {
            ["actionSchedule"] = JsonSerializer.SerializeToNode(form.GetProperty("does")),
            ["skill"] = JsonSerializer.SerializeToNode(form.GetProperty("skills")),
        };
        // For the game, a named element is never "none", so leave it out.
        if (form.TryGetProperty("element", out JsonElement element))
        {
            written["element"] = element.GetString();
        }
        return written;
    }

    private static JsonObject Device(JsonElement ship, JsonElement device)
    {
        double growth = ship.GetProperty("growth").GetDouble();
        return new()
        {
            ["charRate"] = JsonSerializer.SerializeToNode(device.GetProperty("crew")),
            ["state"] = new JsonArray([.. Enumerable.Range(1, ship.GetProperty("levels").GetProperty("top").GetInt32()).Select(level =>
            {
                var row = new JsonObject { ["level"] = level };
                foreach ((int i, string figure) in Figures.Index())
                {
                    double value = device.GetProperty("gives")[i].GetDouble() * (1 + (growth * (level - 1)));
                    row[figure] = (int)Math.Round(value);
                }
                return row;
            })]),
        };
    }
}
