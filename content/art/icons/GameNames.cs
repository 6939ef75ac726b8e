namespace Lanterns.Content.Icons;

/// <summary>Maps the names that the game's code uses to our icons. A new name only needs a new line here.</summary>
internal static class GameNames
{
    private static readonly string[] Elements = ["fire", "water", "wood", "light", "dark"];
    private static readonly string[] Types = ["balance", "assassin", "tank", "ranger", "mage", "healer"];

    public static readonly IReadOnlyDictionary<string, string> Icons = new Dictionary<string, string>(
    [
        // what the player owns
        new("Coin_big", "money"), new("friendpoint_big", "friend-point"), new("magicstone_big", "stone"),
        new("magicstone", "stone"), new("point_stone", "stone"), new("ticket_big", "ticket"), new("ticket", "ticket"),
        new("staminafruit_big", "stamina"), new("staminafruit", "stamina"), new("continueitem_big", "candle"),
        new("continueitem", "candle"), new("Icon_key", "key"), new("RaidBossIcon", "raid"), new("Present", "present"),
        new("Icon_present_01", "present-1"), new("Icon_present_02", "present-2"), new("Icon_present_03", "present-3"),
        new("ranking_crown1", "crown-1"), new("ranking_crown2", "crown-2"), new("ranking_crown3", "crown-3"),

        // characters
        .. Elements.Select(e => KeyValuePair.Create($"ele_{e}", e)), new("ele_wind", "wood"),
        .. Elements.Select(e => KeyValuePair.Create($"Element-{e}-b", e)),
        .. Elements.Select(e => KeyValuePair.Create($"ElementC-{(e == "wood" ? "wind" : e)}-s", e)),
        .. Types.Select((type, i) => KeyValuePair.Create($"Icon_Type{i + 1}", type)),
        .. Types.Select((type, i) => KeyValuePair.Create($"Icon_Type{i + 1}s", type)),
        new("Icon_Lock", "lock"), new("Icon_Unlock", "unlocked"),
        new("Filter_icon_star01", "star-copper"), new("Filter_icon_star02", "star-silver"),
        new("Filter_icon_star03", "star-gold"), new("Filter_icon_star04", "star-royal"),
        new("synchronism_gridbg", "gem-empty"), new("synchronism_grid_1", "gem"), new("synchronism_grid_2", "gem-full"),

        // battles and quests
        new("icon_Dead", "fallen"), new("icon_Down", "knocked-down"), new("ArrowUp", "stronger"), new("ArrowDown", "weaker"),
        new("ATKup", "attack-rises"), new("DEFup", "defence-rises"), new("HEAup", "healing-rises"),
        new("SkillGrid_Red", "spot-harm"), new("SkillGrid_Blue", "spot-help"),
        new("questicon_skull", "skull"), new("questicon_ufo", "comet"), new("main_mission_icon", "achievement"),
        .. Drops,
    ]);

    /// <summary>
    /// Things that are left on the field after a fight: light of the fallen, and lanterns with somebody inside.
    /// </summary>
    public static IEnumerable<KeyValuePair<string, string>> Drops =>
    [
        new("Drop_Soul", "soul-bright"),
        .. Enumerable.Range(1, 5).Select(grade => KeyValuePair.Create($"ClayDoll_{grade}", $"lantern-{grade}")),
        new("ClayDoll_4ii", "lantern-4-royal"), new("ClayDoll_5ii", "lantern-5-royal"),
    ];
}
