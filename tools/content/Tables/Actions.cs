using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Content.Tables;

/// <summary>Everyone's actions in battle: a few kinds of blows, in the element of the attacker.</summary>
public sealed class Actions : ITableSource
{
    private const int Plain = 1, Skill = 2;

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
        Dictionary<int, (string Blow, string Target)> quiet = QuietSkills(larder);
        yield return new("KZ_AllActionDefine", new JsonObject(Cast.All(larder).Select(actor => KeyValuePair.Create(
            actor.Id.ToString(CultureInfo.InvariantCulture),
            (JsonNode?)new JsonObject { ["action"] = new JsonArray([.. ActionsOf(actor, book, quiet)]) }))));
    }

    /// <summary>For each skill that isn't an attack, how it is shown and on whom it is used.</summary>
    private static Dictionary<int, (string Blow, string Target)> QuietSkills(Larder larder)
    {
        var blows = new Dictionary<int, (string Blow, string Target)>();
        foreach (JsonElement skill in new[] { "KZ_Skill", "KZ_SkillBoss" }
            .SelectMany(file => larder.Json($"data/{file}.json").EnumerateObject())
            .SelectMany(list => list.Value.EnumerateArray()))
        {
            string kind = skill.GetProperty("type").GetString()!, target = skill.GetProperty("target").GetString()!;
            if (kind != "attack")
            {
                string blow = kind == "heal" ? "heal" : target is "enemy" or "allEnemy" ? "curse" : "ward";
                blows.TryAdd(skill.GetProperty("id").GetInt32(), (blow, target));
            }
        }
        return blows;
    }

    private static IEnumerable<JsonNode> ActionsOf(Cast actor, JsonElement book, Dictionary<int, (string Blow, string Target)> quiet)
    {
        var actions = new SortedDictionary<int, JsonElement>
        {
            [Plain] = book.GetProperty("plain").GetProperty(actor.Type),
        };
        actions[Skill] = quiet.TryGetValue(actor.Skill, out (string Blow, string Target) skill)
            ? JsonSerializer.SerializeToElement(new { blow = skill.Blow })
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
        return actions.Select(action => Write(
            actor, action.Key, action.Value, book, quiet.GetValueOrDefault(actor.SkillOf(action.Key)).Target));
    }

    /// <param name="target">whom a skill that isn't an attack is used on</param>
    private static JsonObject Write(Cast actor, int number, JsonElement action, JsonElement book, string? target)
    {
        string name = action.GetProperty("blow").GetString()!;
        JsonElement blow = book.GetProperty("blows").GetProperty(name);
        string area = Text(action, "area") ?? (target is "team" or "teamExcludeSelf" or "allEnemy" ? "ALL" : Single);
        return new()
        {
            ["name"] = name,
            ["charID"] = actor.Id,
            ["actionID"] = number,
            ["position"] = blow.TryGetProperty("stay", out _) ? 2 : 1,
            ["moveFrame"] = 12,
            ["clipFrame"] = actor.IsEnemy ? CreatureFrames : book.GetProperty("body").GetProperty(actor.Type).GetInt32(),
            ["power"] = action.TryGetProperty("power", out JsonElement power) ? power.GetDouble() : 100,
            ["actionType"] = name switch { "heal" => 3, "ward" or "curse" => 4, _ => 1 },
            ["actionArea"] = Array.IndexOf(Areas, area) is > 0 and int place
                ? place
                : throw new FormatException($"actions.json: {area} is no area"),
            ["hit"] = new Hits(actor, number, blow, area != Single, target).ToJson(),
        };
    }

    private static string? Text(JsonElement json, string name) =>
        json.TryGetProperty(name, out JsonElement value) ? value.GetString() : null;
}
