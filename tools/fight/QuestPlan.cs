using System.Text.Json;
using System.Text.Json.Nodes;
using Lanterns.Content;
using Lanterns.Content.Tables;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.FightTool;

/// <summary>A quest as the data describes it, ready to be drawn.</summary>
internal sealed class QuestPlan
{
    private readonly JsonElement condition;
    private readonly string content;
    private readonly int timeLimit;
    private readonly bool isRested;
    private readonly int[] last;

    private QuestPlan(JsonElement info, JsonElement content, KnownCrew[] book)
    {
        Id = info.GetProperty("id").GetInt32();
        Name = info.GetProperty("name").GetString()!;
        info.TryGetProperty("condition", out condition);
        timeLimit = content.TryGetProperty("battleTimeLimit", out JsonElement limit) ? limit.GetInt32() : 0;
        isRested = content.TryGetProperty("spFull", out _);
        Level = content.GetProperty("section")[0].GetProperty("enemy")[0].GetProperty("level").GetInt32();
        Crews = CrewBook.For(book, Id, Level);
        JsonObject plan = JsonObject.Create(content)!;
        JsonArray sections = plan["section"]!.AsArray();
        foreach (JsonNode? section in sections)
        {
            // Without a maximum, each enemy of the list appears once.
            if (section!["max"] == null && section["enemy"] is JsonArray all)
            {
                (section["min"], section["max"]) = (all.Count, all.Count);
                foreach (JsonNode? enemy in all)
                {
                    (enemy!["rate"], enemy["count"]) = (100, 1);
                }
            }
        }
        plan["maxSection"] = Waves = sections.Count;
        this.content = plan.ToJsonString();
        last = [.. sections[^1]!["enemy"]!.AsArray().Select(static enemy => (int)enemy!["id"]!)];
    }

    public int Id { get; }

    public string Name { get; }

    /// <summary>The level of its enemies.</summary>
    public int Level { get; }

    /// <summary>How many levels stronger crews are than those of the simulated players.</summary>
    public int Ahead { get; set; }

    public int Waves { get; }

    /// <summary>The crews that players have when they reach this quest.</summary>
    public KnownCrew[] Crews { get; set; }

    /// <summary>The allowed elements that are strong against its bosses.</summary>
    public KZ_Element[] WeakTo => [.. Enum.GetValues<KZ_Element>()
        .Where(one => Admits(one) && Bosses.Any(master => KZ_ElementPower.power(one, master.element1) > 1))];

    private IEnumerable<KZ_CharacterDefine> Bosses =>
        last.Select(static id => KZ_CharacterTable.Instance.characterTable[id]).Where(static one => one.size > 1);

    public int MaxRare => Wish("maxRare", 9);

    public bool IsAlone => Wish("noFrdSupport", 0) > 0;

    public static List<QuestPlan> All(Larder larder)
    {
        Dictionary<int, JsonElement> contents = larder.Json("data/KZ_QuestContent.json").GetProperty("quest")
            .EnumerateArray().ToDictionary(static quest => quest.GetProperty("id").GetInt32());
        KnownCrew[] book = CrewBook.Read(larder.Root);
        return [.. new[] { "KZ_QuestInfo", "KZ_EventQuest" }
            .SelectMany(file => larder.Json($"data/{file}.json").GetProperty("quest").EnumerateArray())
            .Select(info => new QuestPlan(info, contents[info.GetProperty("id").GetInt32()], book))];
    }

    /// <summary>The last quest of each island in the story.</summary>
    public static List<QuestPlan> Masters(Larder larder) =>
        [.. All(larder).FindAll(static quest => quest.Id is > 10120 and < 20000).GroupBy(static quest => quest.Id / 10)
            .Select(static island => island.Last())];

    /// <summary>One wave for each kind of enemy, at a typical level. Bosses come alone.</summary>
    public static List<QuestPlan> ThreeOfEachKind(Larder larder)
    {
        JsonNode enemies = JsonNode.Parse(new Enemies().Documents(larder).Single().Text)!;
        KnownCrew[] book = CrewBook.Read(larder.Root);
        return [.. larder.Json("data/KZ_CharacterDefine.json").GetProperty("character").EnumerateArray()
            .Where(static one => one.GetProperty("id").GetInt32() > 500)
            .Select(info =>
            {
                int id = info.GetProperty("id").GetInt32();
                JsonArray levels = enemies[$"{id}"]!["enemy"]!.AsArray();
                int level = (int)levels[levels.Count / 2]!["level"]!;
                int[] places = info.GetProperty("size").GetInt32() > 1 ? [5] : [7, 5, 9];
                var wave = new { enemy = places.Select(pos => new { id, level, pos }) };
                return new QuestPlan(info, JsonSerializer.SerializeToElement(new { section = new[] { wave } }), book);
            })];
    }

    public bool Admits(KZ_CharacterDefine one) => one.rare <= MaxRare && Admits(one.element1);

    /// <summary>Draws the enemies of the next fight.</summary>
    public void Draw()
    {
        KZ_QuestDefine.ParseQuestJSONObject(Json.Parse(content), Id, 0).GeneratePrediction();
        (KZ_QuestPrediction.Instance.battleTimeLimit, KZ_QuestPrediction.Instance.isSpFull) = (timeLimit, isRested);
    }

    private bool Admits(KZ_Element one) => condition.ValueKind != JsonValueKind.Object
        || !condition.TryGetProperty("elementOnly", out JsonElement elements)
        || elements.EnumerateArray().Any(element => element.GetInt32() == (int)one);

    private int Wish(string name, int otherwise) =>
        condition.ValueKind == JsonValueKind.Object && condition.TryGetProperty(name, out JsonElement value)
            ? value.GetInt32() : otherwise;
}
