namespace Lanterns.App;

/// <summary>
/// A chapter's islands, and on each what a screen puts there:
/// <code>
/// &lt;include layout="Shared/Islands" name="Zone"&gt;
///   &lt;node name="Markers" anchor="bottom"&gt;&lt;include layout="Quest/Marker" name="Button0{i}" repeat="0..6" /&gt;&lt;/node&gt;
/// &lt;/include&gt;
/// </code>
/// </summary>
public sealed class Islands : Component
{
    /// <summary>The text of a zone's name: from here on by world, chapter and zone.</summary>
    private const int ZoneNames = 500000;

    [Child("Picture")] private readonly PlaceView picture = null!;
    [Child("Markers", Optional = true)] private readonly Node? markers = null;

    /// <param name="zone">from 1 on</param>
    public static string NameOf(int world, int chapter, int zone) =>
        ST.s(ZoneNames + world * 10000 + chapter * 100 + zone * 10);

    /// <summary>The island that stands for a whole chapter. Those without one of their own share that of their world.</summary>
    public static Texture? PictureOf(int world, int chapter) =>
        Game.Current.Assets.Texture($"BattleUI/Isle_{world:D2}_{chapter:D3}")
        ?? Game.Current.Assets.Texture($"BattleUI/World_{Math.Max(1, world):D2}");

    /// <summary>The picture of a chapter's islands; null if there is no such chapter.</summary>
    public static Place? MapOf(int world, int chapter) =>
        Game.Current.Assets.Place($"ZoneMap/Zone{world:D2}_{chapter:D2}Prefab");

    /// <returns>whether there is such a chapter</returns>
    public bool Show(int world, int chapter)
    {
        if (MapOf(world, chapter) is not { } map)
        {
            KZ_Log.Error($"No find map : world {world} chapter {chapter}");
            return false;
        }
        picture.Place = map;
        foreach ((Node marker, Vector2 point) in (markers?.Children ?? []).Zip(map.Sheet.Points ?? []))
        {
            marker.Position = new(point.X - Screen.UnitsWide / 2, map.Sheet.Height - point.Y, marker.Z);
        }
        return true;
    }
}
