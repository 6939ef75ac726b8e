using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;

namespace Lanterns.Content.Lanterns;

/// <summary>Pictures for the arrival of somebody new: seals that break, lanterns that open, and the light behind them.</summary>
internal static class LanternBook
{
    private const float Sharp = 1.5f;

    public static IEnumerable<FlatPicture> All =>
    [
        // fallbacks for tabs without a picture on the event server: friends' lanterns, and all others
        .. from column in Languages.Columns
           from tab in new (string Name, FlatPicture Picture)[] { ("menu_bu_gacha1", Tabs[1]), ("menu_bu_gacha2", Tabs[0]) }
           select tab.Picture with { Name = $"Gacha/{tab.Name}{column.Folder}", Ships = true },

        .. Seal("Star", Rgb(0x3A46A0), Emblems.GuidingStar, Kit.Palette.Gold),
        .. Seal("Heart", Rgb(0xB8527E), Emblems.Heart, Rgb(0xFFD2DC)),
        new("Gacha/Crack", Seals.Size, Seals.Size, p => p.SealCrack(), Sharp),

        .. from grade in new[] { "1", "2", "3", "4", "5", "4-royal", "5-royal" }
           select new FlatPicture("Gacha/Lantern" + grade, 300, 300, p => p.GreatLantern(grade), Sharp),
        new("Gacha/Cap", 560, 330, p => p.LanternCap(280, 230), Sharp),
        new("Gacha/Cup", 600, 300, p => p.LanternCup(300, 80), Sharp),
        new("Gacha/Ribs", 760, 1040, p => p.LanternRibs(380, 520)),

        new("Gacha/Circle", 960, 960, p => p.CompassOfLight(480, 480)),
        new("Gacha/Comet", 1100, 610, p => p.Comet(880, 420)),
    ];

    /// <summary>The pictures on the tabs of all draws, delivered by the event server.</summary>
    public static FlatPicture[] Tabs =>
    [
        Tab("star", Rgb(0xF0764E), Emblems.GuidingStar, Rgb(0xFFF3C4)), Tab("heart", Rgb(0xF08AA8), Emblems.Heart, Rgb(0xFFF3EC)),
        Tab("sun", Rgb(0xF7BC3C), Emblems.Sun, Rgb(0xFFFBE4)), Tab("moon", Rgb(0x9A6AD8), Emblems.Moon, Rgb(0xFFF3C4)),
    ];

    /// <summary>The whole seal, and its two halves.</summary>
    private static IEnumerable<FlatPicture> Seal(string name, SKColor enamel, SKPath emblem, SKColor sign) =>
        from part in new[] { ("", Seals.Whole), ("A", Seals.LeftHalf), ("B", Seals.RightHalf) }
        select new FlatPicture($"Gacha/Seal{name}{part.Item1}", Seals.Size, Seals.Size, p =>
        {
            using SKAutoCanvasRestore inside = p.Inside(part.Item2);
            p.Seal(enamel, emblem, sign);
        }, Sharp);

    private static FlatPicture Tab(string name, SKColor paper, SKPath emblem, SKColor sign) =>
        new("tab-" + name, 300, 330, p => p.TabLantern(paper, emblem, sign), Sharp);
}
