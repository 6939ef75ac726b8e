using Lanterns.Content;
using Lanterns.Content.Painting;
using Lanterns.Platform;

namespace Lanterns.Tests.Content;

public sealed class KitTests
{
    private static readonly SpriteSheet Kit = Bake("Kit/KitSpriteCollection");
    private static readonly SpriteSheet Icons = Bake("Kit/IconSpriteCollection");

    [Fact]
    public void Corners_of_stretched_parts_fit_into_them()
    {
        Assert.All(FeatureArt.All.Where(feature => feature.Names.Any()).SelectMany(Bake).Concat(Kit.Sprites), sprite =>
        {
            (int[] border, int[] margin) = (sprite.Value.Border ?? new int[4], sprite.Value.Margin ?? new int[4]);
            Assert.True(border[0] + border[2] < sprite.Value.W && border[1] + border[3] < sprite.Value.H);
            Assert.True(sprite.Value.Border == null || border.Zip(margin).All(side => side.First >= side.Second));
        });
    }

    /// <summary>
    /// The game can't start before these pictures are unpacked. Art that only one screen uses belongs into a collection of its
    /// own.
    /// </summary>
    [Fact]
    public void The_game_starts_with_a_small_kit() =>
        Assert.InRange(Kit.Sprites.Values.DistinctBy(static cut => (cut.X, cut.Y)).Sum(static cut => cut.W * cut.H), 0, 6_000_000);

    [Theory]
    [InlineData("panel", 180, 200)]
    [InlineData("button-teal-pressed", 120, 112)]
    [InlineData("round-back", 104, 104)]
    public void Shadows_dont_count_as_size(string name, float width, float height)
    {
        SpriteCut cut = Kit.Sprites[name];
        int[] margin = cut.Margin!;
        Assert.Equal(width, (cut.W - margin[0] - margin[2]) / Kit.Scale);
        Assert.Equal(height, (cut.H - margin[1] - margin[3]) / Kit.Scale);
    }

    [Fact]
    public void Every_name_that_the_game_asks_for_has_its_picture()
    {
        string[] frames = ["BoxF_Fire", "BoxF_Water", "BoxF_Wind", "BoxF_Light", "BoxF_Dark"];
        string[] icons =
        [
            .. frames, .. frames.Select(name => name + "_Sp"), .. frames.Select(name => name + "_Sp2"),
            "ele_light", "ele_fire", "ele_water", "ele_wind", "ele_wood", "ele_dark",
            "Element-light-b", "Element-fire-b", "Element-water-b", "Element-wood-b", "Element-dark-b",
            "ElementC-fire-s", "ElementC-water-s", "ElementC-wind-s", "ElementC-light-s", "ElementC-dark-s",
            .. Enumerable.Range(1, 6).SelectMany(type => new[] { $"Icon_Type{type}", $"Icon_Type{type}s" }),
            "Coin_big", "friendpoint_big", "magicstone_big", "ticket_big", "staminafruit_big", "continueitem_big",
            "magicstone", "point_stone", "ticket", "staminafruit", "continueitem", "Icon_key", "RaidBossIcon", "Present",
            "Icon_present_01", "Icon_present_02", "Icon_present_03", "ranking_crown1", "ranking_crown2", "ranking_crown3",
            "Icon_Lock", "Icon_Unlock", "icon_Dead", "icon_Down", "ArrowUp", "ArrowDown", "ATKup", "DEFup", "HEAup",
            "Filter_icon_star01", "Filter_icon_star02", "Filter_icon_star03", "Filter_icon_star04",
            "synchronism_gridbg", "synchronism_grid_1", "synchronism_grid_2", "SkillGrid_Red", "SkillGrid_Blue",
            "questicon_skull", "questicon_ufo", "main_mission_icon", "Drop_Soul", "ClayDoll_1", "ClayDoll_2", "ClayDoll_3",
            "ClayDoll_4", "ClayDoll_5", "ClayDoll_4ii", "ClayDoll_5ii",
            "bufficon_CrtUp", "bufficon_DefUp", "bufficon_HpUp-0", "bufficon_StrUp", "bufficon_Hpregen", "bufficon_hel-up",
            "bufficon_damagedown", "bufficon_hplimit_up", "bufficon_DefDown", "bufficon_Move", "bufficon_Paralysis",
            "bufficon_Poison", "bufficon_Skill", "bufficon_StrDown", "bufficon_stun", "bufficon_hel-down", "bufficon_sleep",
            "bufficon_Crtdown", "bufficon_damageup", "bufficon_hplimit_down", "bufficon_bleed", "bufficon_Pressure",
            "bufficon_freeze", "bufficon_resist_strdown", "bufficon_resist_poison", "bufficon_resist_paralysis",
            "bufficon_resist_heldown", "bufficon_resist_defdown", "bufficon_resist_bleed", "bufficon_resist_stun",
            "bufficon_resist_sleep", "bufficon_resist_move", "bufficon_resist_skill", "bufficon_resist_pressure",
            "bufficon_resist_freeze", "bufficon_resist_all",
        ];
        string[] parts =
        [
            "common_f8_bg", "common_f9_bg", "common_f10_bg", "common_f4-red_bg", "common_f6B_bg", "quest_bg_f1", "quest_bg_f2",
            "quest_bg_f3", "buttonE-bg_1", "buttonE-bg_2", "bu_raregacha_blue", "bu_norgacha_gr", "bu_shop-ye", "bar color",
            "bar color2", "UnitFrame-1", "UnitFrame-3", "UnitFrame-4", "char_f01", "char_f05", "char_f90",
        ];
        Assert.Empty(icons.Except(Icons.Sprites.Keys));
        Assert.Empty(parts.Except(Kit.Sprites.Keys));
        Assert.Empty(Kit.Sprites.Keys.Intersect(Icons.Sprites.Keys));
    }

    /// <summary>A misspelt folder would never be baked again.</summary>
    [Fact]
    public void Each_features_art_stands_in_its_folder() =>
        Assert.All(FeatureArt.All, feature => Assert.Contains(Directory.EnumerateFiles(Path.Combine(DataTests.Root(), feature.Folder), "*.cs"),
            file => File.ReadAllText(file).Contains($"class {feature.GetType().Name}()")));

    private static IReadOnlyDictionary<string, SpriteCut> Bake(FeatureArt feature) => Bake(feature.Collection, feature).Sprites;

    private static SpriteSheet Bake(string path, Cookbook? book = null)
    {
        using var bytes = new MemoryStream();
        using (var writer = new BundleWriter(bytes))
        {
            (book ?? new KitBook()).Recipes(new("")).Single(recipe => recipe.Path == path).Make(writer);
        }
        using Bundle bundle = Bundle.Open(new MemoryStream(bytes.ToArray()));
        return SpriteSheet.Read(bundle.Read("sprites.json")!);
    }
}
