using System.Text.Json;
using Lanterns.Content.Icons;
using Lanterns.Content.Kit;
using Lanterns.Content.Tables;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Painting;

/// <summary>A picture for each item, ticket, weapon and quest, by its number in the tables.</summary>
public sealed class ThingBook : Cookbook
{
    private const float Scale = 1.25f, QuestScale = 2;

    public override IReadOnlyList<string> Sources => KitBook.IconSources;

    public override IEnumerable<Recipe> Recipes(Larder larder) =>
    [
        .. Numbers(larder, Enumerable.Range(1, 40), "KZ_ItemDefine").Select(thing =>
            Thing($"Other/Icon{thing.Number:D4}", thing.Look ?? ItemPictures.Item(thing.Number),
                thing.Number == ItemPictures.AnyItem)),
        .. Numbers(larder, Enumerable.Range(1001, 12), "KZ_Weapon", "KZ_SmeltingItem", "KZ_CharHeartSetting").Select(thing =>
            Thing($"Other/Ticket{thing.Number}", thing.Look ?? ItemPictures.Ticket(thing.Number),
                thing.Number == ItemPictures.AnyTicket)),
        .. larder.Json("data/shipSkills.json").GetProperty("skills").EnumerateArray().Select(static skill => Thing(
            $"Other/Icon{ShipSkills.FirstIcon + skill.GetProperty("id").GetInt32():D4}", skill.GetProperty("look").GetString()!,
            ships: false)),
        .. Enumerable.Range(0, ItemPictures.Quests.Length).Select(number => Quest(number, ItemPictures.Quest(number))),
        new("Other/ItemIconSpriteCollection", "", bundle => bundle.Sprites(
            GameNames.Drops.Select(drop => KitBook.Icon(drop.Value) with { Name = drop.Key }), KitBook.IconScale)),
    ];

    private static Recipe Thing(string path, string look, bool ships) => new(path, look, bundle =>
    {
        using SKImage picture = Picture.Draw(100, 100, p => p.Icon(look, 50, 50, 96), Scale);
        bundle.Picture(picture, Scale);
    })
    {
        Ships = ships,
    };

    /// <summary>Drawn small, because lists and maps show a quest's sign larger than it is.</summary>
    private static Recipe Quest(int number, string look) => new($"QuestIcon/QuestIcon_{number}", look, bundle =>
    {
        using SKImage picture = Picture.Draw(80, 80, p => p.Icon(look, 40, 40, 74), QuestScale);
        bundle.Picture(picture, QuestScale);
    })
    {
        Ships = number == ItemPictures.AnyQuest,
    };

    /// <summary>The numbers that always exist, and all ids and icons in the tables.</summary>
    private static IEnumerable<(int Number, string? Look)> Numbers(Larder larder, IEnumerable<int> always, params string[] tables)
    {
        var found = new SortedDictionary<int, string?>(always.ToDictionary(number => number, _ => (string?)null));
        foreach (JsonElement record in tables.SelectMany(table => Records(larder, table)))
        {
            string? look = record.TryGetProperty("look", out JsonElement named) ? named.ToString() : null;
            foreach (string member in new[] { "id", "icon" })
            {
                if (record.TryGetProperty(member, out JsonElement number) && number.TryGetInt32(out int value) && value > 0)
                {
                    found[value] = look ?? found.GetValueOrDefault(value);
                }
            }
        }
        return found.Select(thing => (thing.Key, thing.Value));
    }

    private static IEnumerable<JsonElement> Records(Larder larder, string table)
    {
        string file = $"data/{table}.json";
        return !File.Exists(larder.PathOf(file)) ? []
            : larder.Json(file).EnumerateObject().Where(member => member.Value.ValueKind == JsonValueKind.Array)
                .SelectMany(member => member.Value.EnumerateArray()).Where(record => record.ValueKind == JsonValueKind.Object);
    }
}
