/*
 * Composes the texts, colours and offers of a campaign banner in one language. changeno is the way
 * in: it picks the fruit, then Refresh reads element and type from the shared load object, sets
 * ele and t, and builds Shown from them. Nothing follows a change by itself, so after a new
 * character or another value of isen, changeno has to be called again. Until its first call Shown
 * is null.
 */
using Lanterns.Content.Posters;

namespace Lanterns.Posters;

/// <summary>The banner of a campaign, with the element and the type of the character on the card.</summary>
internal sealed class mouseclick2banner(load l)
{
    /// <summary>
    /// The keys are the words that load puts in ele. The fourth number of the third colour is its
    /// alpha: 149 of 255 lets a good part of the background through.
    /// </summary>
    private static readonly Dictionary<string, (string Key, string English, (SKColor, SKColor, SKColor) Colours)> Looks = new()
    {
        ["火"] = ("fire", "Fire", (new(255, 0, 0), new(255, 148, 34), new(255, 0, 0, 149))),
        ["水"] = ("water", "Water", (new(0, 86, 255), new(34, 246, 255), new(19, 177, 255, 149))),
        ["木"] = ("wood", "Wood", (new(20, 167, 0), new(190, 255, 103), new(19, 255, 52, 149))),
        ["光"] = ("light", "Light", (new(255, 126, 126), new(251, 255, 0), new(255, 122, 19, 149))),
        ["暗"] = ("dark", "Dark", (new(255, 43, 240), new(255, 252, 146), new(213, 19, 255, 149))),
    };

    private static readonly Dictionary<string, string> Types =
        new() { ["獅子"] = "Lion", ["狂狼"] = "Wolf", ["戰牛"] = "Bull", ["獵鷹"] = "Eagle", ["魔蛇"] = "Snake", ["幻獸"] = "Unicorn" };

    /// <summary>
    /// Tells which fruit the next changeno gives, not which one is shown. It starts as true, so the
    /// first call gives 回復果實 or "Stamina Fruit" and the second the other one.
    /// </summary>
    private bool no = true;

    public bool isen { get; set; }

    public string ele { get; private set; } = "光";

    public string t { get; private set; } = "幻獸";

    /// <summary>The fruit that comes with what is bought.</summary>
    public string f { get; private set; } = "回復果實";

    public BannerData Shown { get; private set; } = null!;

    /// <summary>Each refresh turns to the other fruit.</summary>
    public void changeno()
    {
        // The name is fixed here in the language of the moment, and before Refresh, because the
        // offers have it in their text. Setting isen between two calls thus changes language and
        // fruit together: 回復果實 is followed by "Starfruit".
        f = (no, isen) switch
        {
            (true, true) => "Stamina Fruit",
            (true, false) => "回復果實",
            (false, true) => "Starfruit",
            (false, false) => "流星果實",
        };
        no = !no;
        Refresh();
    }

    private void Refresh()
    {
        // An element without a look, such as "-", is shown as light. This fallback isn't a copy of
        // the entry for 光: its third colour is 255, 0, 0 instead of 255, 122, 19.
        var (key, english, colours) = Looks.GetValueOrDefault(l.ele, ("light", "Light", (new(255, 126, 126), new(251, 255, 0), new(255, 0, 0, 149))));
        ele = isen ? english : Looks.ContainsKey(l.ele) ? l.ele : "光";
        // The type is settled in Chinese first, since only those words are keys; the English name
        // is looked up from the result, which therefore always exists.
        string type = Types.ContainsKey(l.type) ? l.type : "幻獸";
        t = isen ? Types[type] : type;
        // ele and t must be set by now, because the offer methods read them from the properties.
        Shown = isen
            ? new(key, colours, "Star Mansion", "Exclusive Offer!",
                ["Event Period:", "21 Aug (Thu) 20:00 to", "2 Sep (Mon) 13:59 UTC+8"], EnglishOffers())
            : new(key, colours, "八月星宿", "充值優惠!", ["活動日期:", "8月21日(三)20:00 至", "9月2日(一)13:59"], ChineseOffers());
    }

    private Offer[] EnglishOffers()
    {
        // Each ^C is followed by eight hex digits and then directly by the text. With 120 cubes
        // this reads ^CFF9815FF120, where only the count of eight parts the colour from the
        // number.
        static string First(int cubes) =>
            $"^CFF3A00FFFirst Purchase ^CFF9815FF{cubes} Energy Cube ^Cffe0b8ffBonus ^CF9895AFFDuring Event";
        static string Each(int cubes) => $"^CFF9815FFPurchase {cubes} Energy Cubes ^Cffe0b8ffBonus";
        return
        [
            new(First(120), $"imp Emperor ({ele}) x10, True．All-powerful Soul x5,\nRaccontian x1, Exrealm Stone x1, {f} x5", "cube-gold", 120),
            new(First(180), $"imp Emperor ({ele}) x20, True．All-powerful Soul x8,\nRaccontian King x1, Exrealm Stone x1, {f} x8", "cube-gold", 180),
            new(Each(3), $"{f} x1", "cube-clay", 3),
            new(Each(6), $"{f} x1, {t} Soul x2", "cube-clay", 6),
            new(Each(60), $"{f} x3, imp Emperor ({ele}) x5,\nAll-Powerful Nexus V x5, True {t} Soul x3, Rainbow Stone x5", "cube-glass", 60),
            new(Each(90), $"{f} x5, imp Emperor ({ele}) x10,\nAll-Powerful Nexus V x10, True {t} Soul x5, Realm Stone x3", "cube-glass", 90),
            new(Each(120), $"{f} x10, imp Emperor ({ele}) x13,\nAll-Powerful Nexus V x13, True {t} Soul x8, Realm Stone x6", "cube-gold", 120),
            new(Each(180), $"{f} x15, imp Emperor ({ele}) x20, True {t} Soul x8,\nAll-Powerful Nexus V x13, Realm Stone x6, Exrealm Stone x1", "cube-gold", 180),
        ];
    }

    /// <summary>
    /// The same eight offers as in English, in the same order and with the same amounts, so a
    /// change to one list belongs in the other too. The cubes stand twice in each offer, in the
    /// title and as the last argument, and have to agree. With 獅子 and 流星果實 the offer for 6 cubes
    /// reads "獅子之魂x2, 流星果實x1".
    /// </summary>
    private Offer[] ChineseOffers()
    {
        static string First(int cubes) => $"^CFF3A00FF活動期間首次^CFF9815FF購買{cubes}方塊^Cffe0b8ff即^CF9895AFF加送";
        static string Each(int cubes) => $"^CFF9815FF購買{cubes}方塊^Cffe0b8ff即可得到";
        return
        [
            new(First(120), $"小妖大帝({ele})x10, {f}x5, 真．全能之魂x5,\n狸貓星人x1, 超界石x1", "cube-gold", 120),
            new(First(180), $"小妖大帝({ele})x20, {f}x8, 真．全能之魂x8,\n狸貓星帝x1, 超界石x1", "cube-gold", 180),
            new(Each(3), $"{f}x1", "cube-clay", 3),
            new(Each(6), $"{t}之魂x2, {f}x1", "cube-clay", 6),
            new(Each(60), $"{f}x3, 小妖大帝({ele})x5, 全能星核Vx5,\n真．{t}之魂x3, 天虹石x5", "cube-glass", 60),
            new(Each(90), $"{f}x5, 小妖大帝({ele})x10, 全能星核Vx10,\n真．{t}之魂x5, 創界石x3", "cube-glass", 90),
            new(Each(120), $"{f}x10, 小妖大帝({ele})x13, 全能星核Vx13,\n真．{t}之魂x8, 創界石x6", "cube-gold", 120),
            new(Each(180), $"{f}x15, 小妖大帝({ele})x20, 全能星核Vx13,\n真．{t}之魂x8, 創界石x6, 超界石x1", "cube-gold", 180),
        ];
    }
}
