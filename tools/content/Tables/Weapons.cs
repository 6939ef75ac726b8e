using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Content.Tables;

/// <summary>Every kind of weapon in every grade, and what it costs to improve one.</summary>
public sealed class Weapons : ITableSource
{
    /// <summary>A weapon's id is this, plus ten times its kind, plus its grade.</summary>
    public const int First = 2000;

    /// <summary>Grades at which a weapon gets a new picture. Those between share one.</summary>
    public static IReadOnlyList<int> Ranks { get; } = [1, 3, 5, 8];

    private static readonly string[] Figures = ["HP", "ATK", "DEF", "HEL"];

    public IEnumerable<Document> Documents(Larder larder)
    {
        JsonElement rules = larder.Json("data/weapons.json");
        int grades = rules.GetProperty("grades").GetInt32();
        var weapons = new JsonObject();
        foreach ((int i, JsonElement kind) in rules.GetProperty("kinds").EnumerateArray().Index())
        {
            for (int grade = 1; grade <= grades; grade++)
            {
                int number = First + ((i + 1) * 10);
                weapons[$"{number + grade}"] = Weapon(rules, kind, grade, number + Ranks.Last(rank => rank <= grade));
            }
        }
        yield return new("KZ_Weapon", new JsonObject { ["weapon"] = weapons });

        int price = rules.GetProperty("price").GetInt32(), levels = rules.GetProperty("levels").GetInt32();
        yield return new("KZ_WeaponLevel", new JsonObject
        {
            ["weaponLevel"] = new JsonObject(Enumerable.Range(1, grades).Select(grade => KeyValuePair.Create(
                $"{grade}",
                (JsonNode?)new JsonArray([.. Enumerable.Range(1, levels).Select(level => new JsonObject
                {
                    ["money"] = price * grade * level,
                    ["item"] = RubbedWith(rules, grade),
                    ["count"] = 1,
                })])))),
            ["weaponLimitPrice"] = rules.GetProperty("room").GetInt32(),
        });
    }

    private static JsonObject Weapon(JsonElement rules, JsonElement kind, int grade, int icon)
    {
        string[] own = [.. kind.GetProperty("figures").EnumerateArray().Select(static figure => figure.GetString()!)];
        return new()
        {
            ["icon"] = icon,
            ["grade"] = grade,
            ["upgrade"] = rules.GetProperty("upgrade").GetDouble(),
            ["ability"] = kind.GetProperty("ability").GetInt32(),
            ["stat"] = new JsonArray([Slot(rules, 1, own[0], "first", grade), Slot(rules, 2, own[1], "second", grade)]),
            ["addStatCount"] = grade / 3,
            ["addStatPool"] =
                new JsonArray([.. Figures.Select((figure, i) => Slot(rules, i + 1, figure, "besides", grade))]),
            ["sellPrice"] = rules.GetProperty("sells").GetInt32() * grade,
            ["sellItemID"] = RubbedWith(rules, grade),
            ["sellItemCount"] = 1,
        };
    }

    private static JsonObject Slot(JsonElement rules, int id, string figure, string place, int grade)
    {
        JsonElement least = rules.GetProperty("figures").GetProperty(figure).GetProperty(place);
        double value = least[0].GetDouble() + (least[1].GetDouble() * (grade - 1));
        double best = value * rules.GetProperty("luck").GetProperty(place).GetDouble();
        return new()
        {
            ["id"] = id,
            ["statType"] = figure,
            ["value"] = new JsonArray((int)Math.Round(value), (int)Math.Round(best)),
        };
    }

    private static int RubbedWith(JsonElement rules, int grade) => rules.GetProperty("rub")[grade - 1].GetInt32();
}
