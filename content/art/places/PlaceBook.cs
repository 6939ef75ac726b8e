using Lanterns.Content.Icons;
using Lanterns.Content.Lanterns;
using Lanterns.Content.Painting;

namespace Lanterns.Content.Places;

/// <summary>All places by the names that the game uses.</summary>
internal static class PlaceBook
{
    private const float FieldHeight = 1056;

    public static readonly PlaceRecipe[] All =
    [
        new("Other/TitleBG", "title", OpenSkies.Title) { Ships = true, Flat = true },
        new("Place/Home", "home at dusk", OpenSkies.Home) { Ships = true },
        new("Place/HomeMorning", "home, morning", OpenSkies.HomeMorning),
        new("Place/HomeDay", "home by day", OpenSkies.HomeDay),
        new("Place/HomeNight", "home at night", OpenSkies.HomeNight),
        new("Place/Lists", "behind lists", OpenSkies.Night) { Ships = true },
        new("Place/Loading", "loading", OpenSkies.Loading) { Ships = true },
        new("Place/World", "world map", WorldMap.Make),

        new("ZoneMap/Zone00_00Prefab", "first zone", height => ZoneMaps.Make(height, 0)),
        .. Enumerable.Range(1, 6).Select(chapter => new PlaceRecipe($"ZoneMap/Zone01_{chapter:D2}Prefab", $"chapter {chapter}",
            height => ZoneMaps.Make(height, chapter))),
        new("ZoneMap/Zone02_01Prefab", "events", height => ZoneMaps.Make(height, 7)),

        Story("Ch01_01", "lantern street", StoryPlaces.Street) with { Ships = true },
        Story("DarkStreet", "lantern street without lanterns", StoryPlaces.DarkStreet),
        Story("Harbour", "sky harbour", StoryPlaces.Harbour), Story("Shrine", "moon gate", StoryPlaces.Shrine),
        Story("Cabin", "captain's cabin", StoryRooms.Cabin), Story("Hall", "hall", StoryRooms.Hall),
        Story("Deck", "deck", OpenSkies.Home),

        // behind a character
        .. Element.All.Select(element => Screen($"CharBG/Gamebg_ele-{element.Name}", element.Name, height => ElementSkies.Make(height, element))),

        // behind the choice of quests: the two worlds, and the map of a chapter; the third is for draws
        Screen("BattleUI/Quest_Bg1", "voyage", OpenSkies.Loading), Screen("BattleUI/Quest_Bg2", "events", OpenSkies.Festival),
        Screen("BattleUI/Quest_Bg3", "lanterns", OpenSkies.Quiet), Screen("BattleUI/MapA_bg", "behind maps", OpenSkies.Night),
        Screen("Other/npcbg1", "workshop", Workshop.Make),
        Screen("Gacha/Speed", "rushing night", ArrivalLights.RushingNight),
        .. from light in ArrivalLights.Skies select Screen("Gacha/" + light.Key, light.Key, height => ArrivalLights.Make(height, light.Value)),

        // the elements in order, then others; 6 is the fallback for any that is missing
        Field(1, "fire", MagicFields.Fire), Field(2, "water", BattleFields.Water), Field(3, "wood", BattleFields.Wood),
        Field(4, "light", MagicFields.Light), Field(5, "dark", MagicFields.Dark),
        Field(6, "meadow", BattleFields.Meadow), Field(7, "ruin", MagicFields.Ruin),
        Field(8, "lantern street", HarbourFields.Street), Field(9, "pier", HarbourFields.Pier),
        Field(10, "ship's deck", HarbourFields.Aboard),
    ];

    private static PlaceRecipe Story(string name, string title, Func<float, Place> make) =>
        Screen("DramaBG/" + name, title, make);

    private static PlaceRecipe Screen(string name, string title, Func<float, Place> make) => new(name, title, make) { Flat = true };

    private static PlaceRecipe Field(int number, string title, Func<float, Place> make) =>
        new($"BattleBG/bg{number:D2}", title, make, FieldHeight);
}
