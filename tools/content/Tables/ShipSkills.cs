using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Content.Tables;

/// <summary>The skills of the player's ship at each level, and which captains bring them.</summary>
public sealed class ShipSkills : ITableSource
{
    /// <summary>A skill's icon has its id plus this.</summary>
    public const int FirstIcon = 1000;

    private const int Shots = 100, ByItself = 5;

    private static readonly string[] Elements = ["", "fire", "water", "wood", "light", "dark"];

    public IEnumerable<Document> Documents(Larder larder)
    {
        JsonElement rules = larder.Json("data/shipSkills.json");
        ILookup<int, int> people = larder.Json("data/KZ_CharacterDefine.json").GetProperty("character").EnumerateArray()
            .Where(static one => one.TryGetProperty("leaderSkill", out JsonElement skill) && skill.GetInt32() > 0)
            .ToLookup(static one => one.GetProperty("type").GetInt32(), static one => one.GetProperty("id").GetInt32());
        IEnumerable<JsonObject> skills =
            [.. Elements.SelectMany((element, form) => ShotsOf(rules, element, form)), .. rules.GetProperty("skills").EnumerateArray()
                .Select(skill => Skill(rules, JsonObject.Create(skill)!, people))];
        yield return new("KZ_AirshipSkillTable", new JsonObject
        {
            ["airshipSkill"] = new JsonObject(skills.Select(static skill => KeyValuePair.Create($"{skill["id"]}", (JsonNode?)skill))),
        });
    }

    private static IEnumerable<JsonObject> ShotsOf(JsonElement rules, string element, int form) =>
        rules.GetProperty("shots").EnumerateArray().Select((shot, i) =>
        {
            JsonObject skill = JsonObject.Create(shot)!;
            (skill["id"], skill["slot"], skill["type"]) = ((form * Shots) + i + 1, ByItself, "attack");
            if (element.Length > 0)
            {
                skill["element"] = element;
            }
            return Skill(rules, skill, null);
        });

    private static JsonObject Skill(JsonElement rules, JsonObject skill, ILookup<int, int>? people)
    {
        if (skill.Remove("captains", out JsonNode? type))
        {
            skill["charList"] = new JsonArray([.. people![(int)type!].Select(static id => (JsonNode)id)]);
        }
        if (skill.Remove("look"))
        {
            skill["icon"] = FirstIcon + (int)skill["id"]!;
        }
        skill.Remove("strength", out JsonNode? strength);
        double growth = rules.GetProperty("growth").GetDouble();
        skill["level"] = new JsonArray([.. Enumerable.Range(1, rules.GetProperty("levels").GetInt32()).Select(level =>
        {
            var row = new JsonObject { ["level"] = level };
            foreach ((string figure, JsonNode? part) in strength!.AsObject())
            {
                row[figure] = Math.Round((double)part! * (1 + (growth * (level - 1))), 3);
            }
            return row;
        })]);
        AddLook(skill);
        return skill;
    }

    /// <summary>Adds the usual effects and sounds, unless the record has its own.</summary>
    internal static void AddLook(JsonObject skill)
    {
        string element = (string?)skill["element"] ?? "";
        element = element.Length > 0 ? char.ToUpperInvariant(element[0]) + element[1..] : "";
        (string Member, string Value)[] look = (string)skill["type"]! switch
        {
            "attack" => [("attackSound", "Damage_cannon"), ("hitEffect", "ShotLantern"), ("hitSound", "Hit" + element)],
            "heal" => [("attackEffect", "EffectParticle_Healing01"), ("attackSound", "light")],
            "barrier" => [("attackEffect", "EffectParticle_Barrier"), ("attackSound", "se_guard01")],
            "charge" => [("attackSound", "MasterGathers")],
            _ when (string?)skill["target"] == "enemy" =>
                [("attackEffect", ""), ("hitEffect", "EffectParticle_Curse"), ("attackSound", "Omen")],
            _ => [("attackEffect", "EffectParticle_Power"), ("attackSound", "BuffUp")],
        };
        foreach ((string member, string value) in look.Where(one => one.Value.Length > 0))
        {
            skill.TryAdd(member, value);
        }
    }
}
