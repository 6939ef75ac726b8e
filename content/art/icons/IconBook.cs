using Lanterns.Content.Painting;

namespace Lanterns.Content.Icons;

/// <summary>A small picture on a grid of 100 x 100, with a margin of 6. It shows one idea in at most four colours.</summary>
internal sealed record Icon(string Name, Action<Painter> Draw, string? Label = null)
{
    /// <summary>By default "bell-gold" becomes "gold bell".</summary>
    public string Label { get; } = Label ?? string.Join(' ', Name.Split('-').Reverse());
}

internal sealed record IconSet(string Name, string Title, params Icon[] Icons);

/// <summary>All icons by name, including those of each <see cref="FeatureArt"/>.</summary>
internal static class IconBook
{
    public static readonly IconSet[] Sets =
    [
        ScreenIcons.Set, GoodsIcons.Set, ControlIcons.Set, ElementIcons.Set, TypeIcons.Set, RaceIcons.Set, StateIcons.Set,
        ItemIcons.Set, WeaponIcons.Set, TicketIcons.Set, PrizeIcons.Set, BattleIcons.Set,
        .. from feature in FeatureArt.All
           let icons = feature.SharedIcons.Concat(feature.Icons).ToArray()
           where icons.Length > 0
           select new IconSet(feature.Folder, Path.GetFileName(feature.Folder), icons),
    ];

    private static readonly Dictionary<string, Icon> byName = Sets.SelectMany(s => s.Icons).ToDictionary(i => i.Name);

    /// <summary>All icons except those that only one feature shows.</summary>
    public static IEnumerable<Icon> Shared => byName.Values.ExceptBy(FeatureArt.All.SelectMany(feature => feature.Icons).Select(i => i.Name), i => i.Name);

    public static int Count => byName.Count;

    /// <summary>Draws an icon with its middle at x, y.</summary>
    public static void Icon(this Painter p, string name, float x, float y, float size)
    {
        using (p.At(x - size / 2, y - size / 2, size / 100))
        {
            byName[name].Draw(p);
        }
    }
}
