using Lanterns.Content.Icons;
using Lanterns.Content.Kit;
using Lanterns.Platform;

namespace Lanterns.Content.Painting;

/// <summary>
/// The parts that every screen uses, all icons, and an index that tells the game in which room's collection to find the others.
/// </summary>
public sealed class KitBook : Cookbook
{
    /// <summary>Pixels per unit: enough to stay sharp in a large window.</summary>
    internal const float PartScale = 1.5f;
    internal const float IconScale = 1.25f;

    internal static readonly IReadOnlyList<string> IconSources =
    [
        "tools/content/Painting", "content/art/kit", "content/art/icons", "content/art/places/Sky.cs",
        .. FeatureArt.All.Where(static feature => feature.Icons.Concat(feature.SharedIcons).Any()).Select(static feature => feature.Folder),
    ];

    public override IReadOnlyList<string> Sources => IconSources;

    public override IEnumerable<Recipe> Recipes(Larder larder) =>
    [
        new("Kit/KitSpriteCollection", "", bundle => bundle.Sprites(Parts(), PartScale)) { Ships = true },
        new("Kit/IconSpriteCollection", "", bundle => bundle.Sprites(Icons(), IconScale)) { Ships = true },
        new(PartIndex.Path, PartIndex.Write(Features()), bundle => bundle.Text(PartIndex.Write(Features()))) { Ships = true },
        new("Event/RaidBoss1SpriteCollection", "", bundle => bundle.Sprites(Raid(), PartScale)),
    ];

    private static List<Sprite> Parts()
    {
        List<Sprite> parts = [.. PartBook.All.Select(part => part.Bake(PartScale))];
        return [.. parts, .. PartNames.All.Select(name => parts.First(part => part.Name == name.Value) with { Name = name.Key })];
    }

    private static List<Sprite> Icons()
    {
        Dictionary<string, Sprite> icons = IconBook.Shared.ToDictionary(icon => icon.Name, icon => Icon(icon.Name));
        IEnumerable<Sprite> others = GameNames.Icons.Select(name => icons[name.Value] with { Name = name.Key })
            .Where(icon => !icons.ContainsKey(icon.Name));
        return [.. icons.Values, .. others, .. ElementFrames.All.Select(frame => frame.Bake(IconScale))];
    }

    /// <summary>Maps each part or icon to its feature's collection. Names must be unique.</summary>
    private static SortedDictionary<string, string> Features()
    {
        var features = new SortedDictionary<string, string>(StringComparer.Ordinal);
        HashSet<string> kit = [.. PartBook.All.Select(static part => part.Name), .. IconBook.Shared.Select(static icon => icon.Name)];
        foreach (FeatureArt feature in FeatureArt.All)
        {
            foreach (string name in feature.Names)
            {
                if (kit.Contains(name) || !features.TryAdd(name, feature.Collection))
                {
                    throw new FormatException($"{feature.Folder}: {name} is taken by {features.GetValueOrDefault(name, "the kit")}.");
                }
            }
        }
        return features;
    }

    internal static Sprite Icon(string name, float scale = IconScale) =>
        new Part(name, 100, (p, box) => p.Icon(name, box.MidX, box.MidY, box.Width)).Bake(scale);

    private static IEnumerable<Sprite> Raid() => new[] { ("ButtonE", "badge"), ("event_discoverbg", "row-red") }
        .Select(pair => PartBook.All.First(part => part.Name == pair.Item2).Bake(PartScale) with { Name = pair.Item1 });
}
