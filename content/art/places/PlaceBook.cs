using Lanterns.Content.Painting;

namespace Lanterns.Content.Places;

/// <summary>A place is made for a height: screens are 1440 to 1920 high, battlefields end at their panel.</summary>
internal sealed record PlaceRecipe(string Name, string Title, Func<float, Place> Make, float Height = PlaceBook.ScreenHeight);

/// <summary>All places by name.</summary>
internal static class PlaceBook
{
    public const float ScreenHeight = 1920;
    private const float FieldHeight = 1056;

    public static readonly PlaceRecipe[] All =
    [
        new("title-dusk", "title", OpenSkies.Title), new("home-dusk", "home", OpenSkies.Home),
            new("night", "lists", OpenSkies.Night),
        new("map-world", "world map", Maps.World), new("map-zone", "zone map", Maps.Zone),
        new("story-street", "lantern street", StoryPlaces.Street), new("story-harbour", "sky harbour", StoryPlaces.Harbour),
        new("story-shrine", "moon gate", StoryPlaces.Shrine), new("story-cabin", "captain's cabin", StoryRooms.Cabin),
        new("story-hall", "hall", StoryRooms.Hall),
        new("battle-meadow", "meadow", BattleFields.Meadow, FieldHeight),
            new("battle-fire", "fire", MagicFields.Fire, FieldHeight),
        new("battle-water", "water", BattleFields.Water, FieldHeight), new("battle-wood", "wood", BattleFields.Wood, FieldHeight),
        new("battle-light", "light", MagicFields.Light, FieldHeight), new("battle-dark", "dark", MagicFields.Dark, FieldHeight),
        new("battle-ruin", "ruin", MagicFields.Ruin, FieldHeight),
    ];

    public static IEnumerable<string> Names => All.Select(recipe => recipe.Name);

    public static PlaceRecipe? Find(string name) => Array.Find(All, recipe => recipe.Name == name);
}
