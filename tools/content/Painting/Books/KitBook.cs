using Lanterns.Content.Icons;
using Lanterns.Content.Kit;

namespace Lanterns.Content.Painting;

/// <summary>The parts that every screen is built from, and all icons: two collections that share no name.</summary>
public sealed class KitBook : Cookbook
{
    /// <summary>Pixels a unit: edges stay sharp in a large window.</summary>
    private const float PartScale = 2;
    internal const float IconScale = 1.25f;

    internal static readonly IReadOnlyList<string> IconSources =
        ["tools/content/Painting", "content/art/kit", "content/art/icons", "content/art/places/Sky.cs"];

    public override IReadOnlyList<string> Sources => IconSources;

    public override IEnumerable<Recipe> Recipes(Larder larder) =>
    [
        new("Kit/KitSpriteCollection", "", bundle => bundle.Sprites(Parts(), PartScale)) { Ships = true },
        new("Kit/IconSpriteCollection", "", bundle => bundle.Sprites(Icons(), IconScale)) { Ships = true },
        new("Event/RaidBoss1SpriteCollection", "", bundle => bundle.Sprites(Raid(), PartScale)),
    ];

    private static List<Sprite> Parts()
    {
        List<Sprite> parts = [.. PartBook.All.Select(part => part.Bake(PartScale))];
        return [.. parts, .. PartNames.All.Select(name => parts.First(part => part.Name == name.Value) with { Name = name.Key })];
    }

    private static List<Sprite> Icons()
    {
        Dictionary<string, Sprite> icons = IconBook.Names.ToDictionary(name => name, name => Icon(name));
        IEnumerable<Sprite> others = GameNames.Icons.Select(name => icons[name.Value] with { Name = name.Key })
            .Where(icon => !icons.ContainsKey(icon.Name));
        return [.. icons.Values, .. others, .. ElementFrames.All.Select(frame => frame.Bake(IconScale))];
    }

    internal static Sprite Icon(string name) =>
        new Part(name, 100, (p, box) => p.Icon(name, box.MidX, box.MidY, box.Width)).Bake(IconScale);

    private static IEnumerable<Sprite> Raid() => new[] { ("ButtonE", "badge"), ("event_discoverbg", "row-red") }
        .Select(pair => PartBook.All.First(part => part.Name == pair.Item2).Bake(PartScale) with { Name = pair.Item1 });
}
