using Lanterns.Content.Icons;
using Lanterns.Content.Kit;
using Lanterns.Content.Lanterns;
using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;

namespace Lanterns.Content.Places;

/// <summary>Single pictures.</summary>
internal static class PictureBook
{
    private const float Width = Layer.ScreenWidth, Height = PlaceRecipe.ScreenHeight;

    public static IEnumerable<FlatPicture> All =>
    [
        // the islands of worlds, then those of single chapters
        Isle("World_01", StoryIslands.FirstChapter), Isle("World_02", Islands.Of(Growth.Fair, Rgb(0xD8A45A)), 600, 400),
        Isle("Isle_00_000", StoryIslands.FirstSteps, 470), Isle("Isle_01_002", StoryIslands.SecondChapter),
        new("BattleUI/Isle_01_003", 640, 820, StoryIslands.WhaleBoundForHome),
        new("BattleUI/QuestChar_02", 1000, 720, p => p.HangingLantern(500, 360, 236)),

        .. Enumerable.Range(0, 4).Select(i => new FlatPicture("Place/Logo" + new[] { "EN", "TC", "JP", "SC" }[i], 1080, 560,
            p => Logo.Draw(p, 540, i == 0 ? 280 : 190)) { Language = (Language)i, Ships = true }),
        new("Place/ShipBehind", 700, 460, p => InShip(p, () => p.ShipsBalloon()), 1.5f) { Ships = true },
        new("Place/ShipInFront", 700, 460, p => InShip(p, () => p.ShipsHull()), 1.5f) { Ships = true },
        new("Place/Cloud", 720, 260, p => p.Cloud(360, 224, 640, 190, 29, SkyColours.Night)) { Ships = true },

        new("Other/LoginBonusEx", 970, 500, MaidenVoyage),

        // placeholders for a character: nobody, somebody unknown, a letter, a closed lantern
        Face("CharBox/Box_0000", "human", .35f), Face("CharBox/Box_0002", "characters", .35f), Face("CharBox/Box_Mail", "mail"),
        .. Enumerable.Range(1, 5).Select(grade => Face($"CharBox/Box_ClayDoll{grade:D2}", $"lantern-{grade}")),

        .. LanternBook.All,

        // backgrounds of scenes in landscape format
        Stage("Street", StoryPlaces.Street), Stage("Harbour", StoryPlaces.Harbour), Stage("Shrine", StoryPlaces.Shrine),
        Stage("Cabin", StoryRooms.Cabin), Stage("Hall", StoryRooms.Hall), Stage("Deck", OpenSkies.Home),
    ];

    private static FlatPicture Isle(string name, Land land, float width = 530, float y = 446) =>
        new("BattleUI/" + name, 640, 820, p => p.Island(320, y, width, land));

    /// <summary>A ship leaves the harbour.</summary>
    private static void MaidenVoyage(Painter p) => p.EveningFrame(new(8, 6, 954, 480), () =>
    {
        p.Moon(660, 230, 150);
        p.Island(130, 250, 250, Growth.Village, 0, null, Rgb(0x8CBF5A));
        p.Island(880, 170, 130, Growth.Castle, .3f, null, Rgb(0xC893B4));
        p.Cloud(250, 520, 560, 200, 3, SkyColours.Dusk, .1f);
        p.Cloud(800, 540, 620, 230, 6, SkyColours.Dusk, .1f);
        p.Ship(560, 250, 380, -6);
        foreach ((float x, float y, float size, float tilt) in
            new[] { (70f, 90f, 44f, -8f), (300f, 110f, 58f, 6f), (390f, 60f, 30f, 3f), (800f, 330f, 62f, -5f), (905f, 380f, 44f, 7f) })
        {
            p.HangingLantern(x, y, size, tilt);
        }
    });

    private static FlatPicture Stage(string name, Func<float, Place> make) =>
        new($"DramaBG/{name}Wide", Height, Width, p => make(Width).Draw(p, Height, Width));

    /// <summary>Both halves have the deck at the same place, so that they fit together.</summary>
    private static void InShip(Painter p, Action draw)
    {
        using SKAutoCanvasRestore placed = p.At(345, 330);
        draw();
    }

    private static FlatPicture Face(string name, string icon, float faded = 0) => new(name, 192, 192, p =>
    {
        p.Fill(new Box(0, 0, 192, 192).Rounded(), Gradient.Round(70, 60, 190, Rgb(0xFFF8E4), Rgb(0xEAD8B2), Rgb(0xC9AE86)));
        using (p.Layer(new(0, 0, 192, 192)))
        {
            p.Icon(icon, 96, 98, 140);
            p.Fill(new Box(0, 0, 192, 192).Rounded(), Palette.Well.Fade(faded), SKBlendMode.SrcATop);
        }
    })
    { Ships = true };
}
