using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Content.Tables;

/// <summary>
/// Enemies, at every level that a quest or another enemy uses. Their values follow a curve; their behaviour is in "enemies.json".
/// </summary>
public sealed class Enemies : ITableSource
{
    /// <summary>Enemies who keep winning come weaker by so many levels: see "Weariness" on the server.</summary>
    private static readonly int[] Weaker = [8, 24];

    public IEnumerable<Document> Documents(Larder larder)
    {
        JsonElement curves = larder.Json("data/curves.json").GetProperty("enemies");
        JsonElement book = larder.Json("data/enemies.json");
        ILookup<int, int> levels = Levels(larder, book);
        IEnumerable<Cast> enemies = Cast.All(larder).Where(enemy => enemy.IsEnemy);
        yield return new("KZ_AllEnemyDefine", new JsonObject(enemies.Select(enemy => KeyValuePair.Create(
            enemy.Id.ToString(CultureInfo.InvariantCulture),
            (JsonNode?)Group(enemy, levels[enemy.Id], curves, OwnOf(enemy, book))))));
    }

    /// <summary>An enemy's values at a level.</summary>
    public static Stats At(JsonElement curves, Cast enemy, JsonElement own, int level)
    {
        JsonElement late = curves.GetProperty("late");
        return (Stats.Read(curves.GetProperty("start").GetProperty(enemy.Type)) * Stats.Read(own))
            .At(level, Stats.Read(curves.GetProperty("growth")))
            * Stats.One.At(Math.Max(1, level - late.GetProperty("from").GetInt32() + 1), Stats.Read(late, without: 0));
    }

    private static JsonElement OwnOf(Cast enemy, JsonElement book) => book.TryGetProperty($"{enemy.Id}", out JsonElement own) ? own
        : throw new FormatException($"data/enemies.json doesn't say what enemy {enemy.Id} does");

    /// <summary>Collects the levels that are used: every object with an id and a level counts, wherever it is.</summary>
    private static ILookup<int, int> Levels(Larder larder, JsonElement book)
    {
        List<JsonElement> roots = [book];
        if (File.Exists(larder.PathOf("data/KZ_QuestContent.json")))
        {
            roots.Add(larder.Json("data/KZ_QuestContent.json"));
        }
        return roots.SelectMany(Called).Distinct().Order().ToLookup(call => call.Id, call => call.Level);
    }

    /// <summary>Adds the levels of weakened enemies. They keep the factors of the level that the quest asks for.</summary>
    private static IEnumerable<(int Level, int Called)> WithTired(IEnumerable<int> levels) => levels.Select(static level => (level, level))
        .Concat(levels.SelectMany(static level => Weaker.Select(less => (Math.Max(1, level - less), level))))
        .DistinctBy(static one => one.Item1).OrderBy(static one => one.Item1);

    /// <summary>Bosses can have their own factors at the level at which the story uses them: "at".</summary>
    private static JsonElement FactorsAt(JsonElement own, int level) =>
        own.TryGetProperty("at", out JsonElement levels) && levels.TryGetProperty($"{level}", out JsonElement there) ? there : own;

    private static IEnumerable<(int Id, int Level)> Called(JsonElement json) => json.ValueKind switch
    {
        JsonValueKind.Array => json.EnumerateArray().SelectMany(Called),
        JsonValueKind.Object => json.TryGetProperty("id", out JsonElement id)
            && json.TryGetProperty("level", out JsonElement level)
            ? [(id.GetInt32(), level.GetInt32())]
            : json.EnumerateObject().SelectMany(member => Called(member.Value)),
        _ => [],
    };

    private static JsonObject Group(Cast enemy, IEnumerable<int> levels, JsonElement curves, JsonElement own)
    {
        JsonArray Choices(string name) =>
            own.TryGetProperty(name, out JsonElement list) ? [.. list.EnumerateArray().Select(Copy)] : [];
        double Number(string name, double without) =>
            own.TryGetProperty(name, out JsonElement value) ? value.GetDouble() : without;
        var group = new JsonObject
        {
            ["enemy"] = new JsonArray([.. WithTired(levels).Select(one =>
            {
                (int level, int called) = one;
                Stats stats = At(curves, enemy, FactorsAt(own, called), level);
                return (JsonNode)new JsonObject
                {
                    ["level"] = level, ["scale"] = Number("scale", 1), ["hp"] = (int)stats.Hp, ["atk"] = (int)stats.Atk,
                    ["def"] = (int)stats.Def, ["hel"] = (int)stats.Hel,
                    ["overkill"] = (int)(stats.Hp * Number("overkill", 0.5)),
                    ["elite"] = (int)Number("elite", 0), ["hitDrop"] = (int)Number("hitDrop", 1),
                    ["sparkDrop"] = (int)Number("sparkDrop", 1), ["action"] = level >= Number("grownUp", 999) ? 2 : 1,
                };
            })]),
            ["action"] = new JsonObject { ["1"] = Moves("action", "actionCount") },
        };
        if (own.TryGetProperty("grownUpAction", out _))
        {
            group["action"]!["2"] = Moves("grownUpAction", "grownUpActionCount");
        }
        return group;

        JsonObject Moves(string action, string count)
        {
            var moves = new JsonObject { ["action"] = Choices(action) };
            if (own.TryGetProperty(count, out _))
            {
                moves["actionCount"] = Choices(count);
            }
            return moves;
        }
    }

    private static JsonNode Copy(JsonElement json) => JsonSerializer.SerializeToNode(json)!;
}
