using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Content.Tables;

/// <summary>What people gain by experience, feeding and limit breaks, computed from the few numbers in "curves.json".</summary>
public sealed class Growth : ITableSource
{
    private const int MaxLevel = 99;

    public IEnumerable<Document> Documents(Larder larder)
    {
        JsonElement curves = larder.Json("data/curves.json");
        List<Cast> people = [.. Cast.All(larder).Where(person => !person.IsEnemy)];
        yield return new("KZ_AllCharLevel", new JsonObject(people.Select(person => KeyValuePair.Create(
            person.Id.ToString(CultureInfo.InvariantCulture), (JsonNode?)Levels(curves, person)))));
        yield return new("KZ_SyncRateDefine", new JsonObject
        {
            ["sync"] = new JsonArray([.. people.Select(person => Sync(curves, person))]),
        });
        foreach (JsonProperty table in curves.GetProperty("experience").GetProperty("top").EnumerateObject())
        {
            yield return new("KZ_ExpTable" + table.Name, Experience(curves, table.Value.GetDouble()));
        }
    }

    /// <summary>A person's values at a level.</summary>
    public static Stats At(JsonElement curves, Cast person, int level)
    {
        JsonElement people = curves.GetProperty("people"), own = people.GetProperty("own");
        Stats start = Stats.Read(people.GetProperty("start").GetProperty(person.Type));
        double rarity = people.GetProperty("rarity")[person.Rarity].GetDouble();
        double growth = people.GetProperty("growth").GetDouble();
        bool isSpecial = own.TryGetProperty($"{person.Id}", out JsonElement special) ||
            own.TryGetProperty($"{person.Line}", out special);
        Stats mine = isSpecial ? Stats.Read(special) : Stats.One;
        return (start * mine * rarity).At(level, new(growth, growth, growth, growth));
    }

    private static JsonArray Levels(JsonElement curves, Cast person) =>
        [.. Enumerable.Range(1, person.MaxLevel).Select(level =>
        {
            Stats stats = At(curves, person, level);
            return new JsonObject
            {
                ["level"] = level, ["hp"] = (int)stats.Hp, ["atk"] = (int)stats.Atk, ["def"] = (int)stats.Def,
                ["hel"] = (int)stats.Hel,
            };
        })];

    private static JsonObject Sync(JsonElement curves, Cast person)
    {
        JsonElement sync = curves.GetProperty("sync");
        Stats top = At(curves, person, person.MaxLevel);
        var row = new JsonObject { ["charID"] = person.Id };
        Add("max", "first", "Add", "");
        Add("max", "second", "Add", "2");
        Add("", "break", "break", "");
        row["breakLimit"] = sync.GetProperty("breaks")[person.Rarity].GetInt32();
        row["breakSkill"] = new JsonArray(person.Skill);
        return row;

        void Add(string before, string share, string word, string after)
        {
            Stats part = top * sync.GetProperty(share).GetDouble();
            row[$"{before}{word}Hp{after}"] = Tens(part.Hp);
            row[$"{before}{word}Atk{after}"] = Tens(part.Atk);
            row[$"{before}{word}Def{after}"] = Tens(part.Def);
            row[$"{before}{word}Hel{after}"] = Tens(part.Hel);
        }
    }

    private static int Tens(double value) => Math.Max(10, (int)Math.Round(value / 10) * 10);

    private static JsonObject Experience(JsonElement curves, double top)
    {
        JsonElement experience = curves.GetProperty("experience"), late = experience.GetProperty("late");
        double bend = experience.GetProperty("bend").GetDouble();
        int from = late.GetProperty("from").GetInt32();
        double slower = late.GetProperty("times").GetDouble() - 1;
        return new()
        {
            ["ExpTable"] = new JsonArray([.. Enumerable.Range(1, MaxLevel).Select(level => new JsonObject
            {
                ["level"] = level,
                // Each level needs at least some experience, even the first ones of a steep curve.
                ["exp"] = (int)(Math.Pow((level - 1d) / (MaxLevel - 1), bend) * top * (1 + (slower * Math.Max(0, level - from) / (MaxLevel - from))))
                    + (20 * (level - 1)),
            })]),
        };
    }
}
