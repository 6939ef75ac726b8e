using System.Text.Json;
using Lanterns.Content.Forge;
using Lanterns.Content.Icons;

namespace Lanterns.Content.Painting;

/// <summary>
/// Pictures for each kind of weapon and each of its ranks: a small one for cells, a large one for when it is new.
/// </summary>
public sealed class WeaponBook : Cookbook
{
    private const float Size = 200;

    public override IReadOnlyList<string> Sources => [.. KitBook.IconSources, "content/art/forge"];

    public override IEnumerable<Recipe> Recipes(Larder larder) =>
        larder.Json("data/weapons.json").GetProperty("kinds").EnumerateArray().Index().SelectMany(static kind => Kind(kind.Index, kind.Item));

    private static IEnumerable<Recipe> Kind(int place, JsonElement kind)
    {
        string look = kind.GetProperty("look").GetString()!;
        string? element = kind.TryGetProperty("element", out JsonElement named) ? named.GetString() : null;
        foreach (int grade in Tables.Weapons.Ranks)
        {
            int number = Tables.Weapons.First + ((place + 1) * 10) + grade;
            var weapon = new Weapon(look, grade, Element.All.FirstOrDefault(one => one.Name == element), number);
            string told = $"{look} {grade} {element}";
            yield return Picture($"Other/Ticket{number}", told, weapon, .8f);
            yield return Picture($"Weapon/Full{number}", told, weapon, 2.6f);
        }
    }

    private static Recipe Picture(string path, string told, Weapon weapon, float scale) =>
        new(path, told, new FlatPicture(path, Size, Size, weapon.Draw, scale).Bake);
}
