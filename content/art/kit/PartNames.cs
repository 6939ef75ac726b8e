namespace Lanterns.Content.Kit;

/// <summary>Maps the names that the game's code uses for backgrounds and frames to our parts.</summary>
internal static class PartNames
{
    public static readonly IReadOnlyDictionary<string, string> All = new Dictionary<string, string>
    {
        // rows: first ranks, others, every second, special, not owned
        ["common_f8_bg"] = "row-gold",
        ["common_f9_bg"] = "row",
        ["common_f10_bg"] = "row-tan",
        ["common_f4-red_bg"] = "row-red",
        ["common_f6B_bg"] = "row-grey",
        ["quest_bg_f1"] = "rim-light",
        ["quest_bg_f2"] = "rim-dark",
        ["quest_bg_f3"] = "rim-fire",

        // buttons that stay pressed: chosen, and not
        ["buttonE-bg_2"] = "button-teal-pressed",
        ["buttonE-bg_1"] = "button-brown",
        ["bu_raregacha_blue"] = "button-indigo",
        ["bu_norgacha_gr"] = "button-teal",
        ["bu_shop-ye"] = "button-brown",

        ["bar color"] = "fill-gold",
        ["bar color2"] = "fill-teal",

        // a party's places: free, taken
        ["UnitFrame-1"] = "tray",
        ["UnitFrame-3"] = "row",
        ["UnitFrame-4"] = "row",

        // weapons by grade; from 90 on they are one of a kind
        ["char_f01"] = "item-0",
        ["char_f02"] = "item-1",
        ["char_f03"] = "item-2",
        ["char_f04"] = "item-3",
        ["char_f05"] = "item-4",
        ["char_f90"] = "item-4",
        ["char_f91"] = "item-4",
        ["char_f92"] = "item-4",
    };
}
