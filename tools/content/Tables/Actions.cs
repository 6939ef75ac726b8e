using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Content.Tables;

/// <summary>The battle actions of everyone: a few kinds of blows, coloured by the element of who strikes.</summary>
public sealed class Actions : ITableSource
{
    private const int Plain = 1, Skill = 2;

    /// <summary>Where on a figure a blow lands, in metres: on the side of who strikes, so that the face stays free.</summary>
    private const double Chest = 1.5, Side = -1.1;

    private const string Single = "SINGLE";

    private const int CreatureFrames = 30;

    private static readonly string[] Areas =
    [
        "", Single, "ALL", "CROSS", "COLUMN_1", "COLUMN_2", "COLUMN_3", "ROW", "X", "TOP_BOTTOM_ROW", "LEFT_SLASH",
        "RIGHT_SLASH", "CORNERS", "FOUR", "DOUBLE_FRONT", "DOUBLE_BACK", "H", "ROTATED_H", "ROW_1", "ROW_2", "ROW_3",
        "ALL_EXCLUDE_SELF",
    ];

    public IEnumerable<Document> Documents(Larder larder)
    {
        JsonElement book = larder.Json("data/actions.json");
        Dictionary<int, string> quiet = QuietSkills(larder);
        yield return new("KZ_AllActionDefine", new JsonObject(Cast.All(larder).Select(actor => KeyValuePair.Create(
            actor.Id.ToString(CultureInfo.InvariantCulture),
            (JsonNode?)new JsonObject { ["action"] = new JsonArray([.. ActionsOf(actor, book, quiet)]) }))));
    }

    /// <summary>The blow with which each skill that strikes nobody is shown.</summary>
    private static Dictionary<int, string> QuietSkills(Larder larder)
    {
        var blows = new Dictionary<int, string>();
        foreach (JsonElement skill in new[] { "KZ_Skill", "KZ_SkillBoss" }
            .SelectMany(file => larder.Json($"data/{file}.json").EnumerateObject())
            .SelectMany(list => list.Value.EnumerateArray()))
        {
            string kind = skill.GetProperty("type").GetString()!, target = skill.GetProperty("target").GetString()!;
            if (kind != "attack")
            {
                blows.TryAdd(skill.GetProperty("id").GetInt32(),
                    kind == "heal" ? "heal" : target is "enemy" or "allEnemy" ? "curse" : "ward");
            }
        }
        return blows;
    }

    private static IEnumerable<JsonNode> ActionsOf(Cast actor, JsonElement book, Dictionary<int, string> quiet)
    {
        var actions = new SortedDictionary<int, JsonElement>
        {
            [Plain] = book.GetProperty("plain").GetProperty(actor.Type),
        };
        actions[Skill] = quiet.TryGetValue(actor.Skill, out string? blow)
            ? JsonSerializer.SerializeToElement(new { blow })
            : actions[Plain];
        foreach (int owner in new[] { actor.Line, actor.Id }.Distinct())
        {
            if (book.GetProperty("own").TryGetProperty($"{owner}", out JsonElement own))
            {
                foreach (JsonProperty action in own.EnumerateObject())
                {
                    actions[int.Parse(action.Name, CultureInfo.InvariantCulture)] = action.Value;
                }
            }
        }
        return actions.Select(action => Write(actor, action.Key, action.Value, book));
    }

    private static JsonObject Write(Cast actor, int number, JsonElement action, JsonElement book)
    {
        string name = action.GetProperty("blow").GetString()!;
        JsonElement blow = book.GetProperty("blows").GetProperty(name);
        string area = Text(action, "area") ?? Single;
        return new()
        {
            ["name"] = name,
            ["charID"] = actor.Id,
            ["actionID"] = number,
            ["position"] = Has(blow, "stay") ? 2 : 1,
            ["moveFrame"] = 12,
            ["clipFrame"] = actor.IsEnemy ? CreatureFrames : book.GetProperty("body").GetProperty(actor.Type).GetInt32(),
            ["power"] = action.TryGetProperty("power", out JsonElement power) ? power.GetDouble() : 100,
            ["actionType"] = name switch { "heal" => 3, "ward" or "curse" => 4, _ => 1 },
            ["actionArea"] = Array.IndexOf(Areas, area) is > 0 and int place
                ? place
                : throw new FormatException($"actions.json: {area} is no area"),
            ["hit"] = new JsonArray(
                [.. blow.GetProperty("hits").EnumerateArray().Select((hit, i) => Hit(actor, number, blow, hit, i, area != Single))]),
        };
    }

    private static JsonNode Hit(Cast actor, int number, JsonElement blow, JsonElement frame, int place, bool strikesMany)
    {
        string element = $"{char.ToUpperInvariant(actor.Element[0])}{actor.Element[1..]}";
        bool isPlain = Has(blow, "plain"), flies = blow.TryGetProperty("flight", out JsonElement flight);
        string effect = (strikesMany ? Text(blow, "among") : null) ?? Text(blow, "effect")!;
        var hit = new JsonObject
        {
            ["type"] = flies ? 2 : 1,
            ["frame"] = frame.GetInt32(),
            ["effectType"] = 1,
            ["particleName"] = $"EffectParticle_{effect}{(isPlain ? "" : element)}",
            ["soundName"] = Text(blow, "sound") ?? (place == 0 ? "Hit" + element : "Hit"),
        };
        if (isPlain)
        {
            return hit;
        }
        (hit["posX"], hit["posY"], hit["range"], hit["checkTargetExist"]) = (Side, Chest, 0.35, 1);
        if (flies)
        {
            hit["startPosX"] = 1;
            hit["startPosY"] = Chest;
            hit["duration"] = flight.GetInt32();
        }
        hit["shakeID"] = ShakeOf(actor, number, place == 0, place == blow.GetProperty("hits").GetArrayLength() - 1);
        return hit;
    }

    /// <summary>How far the field shakes, in tenths of a metre. If each blow shook it, none would be strong.</summary>
    private static int ShakeOf(Cast actor, int number, bool isFirst, bool isLast) => (number > Plain, actor.IsMaster) switch
    {
        (true, true) when isFirst => 3,
        (false, true) when isFirst => 2,
        (true, false) when isLast => 2,
        (true, false) when isFirst => 1,
        _ => 0,
    };

    private static bool Has(JsonElement json, string name) => json.TryGetProperty(name, out _);

    private static string? Text(JsonElement json, string name) =>
        json.TryGetProperty(name, out JsonElement value) ? value.GetString() : null;
}
