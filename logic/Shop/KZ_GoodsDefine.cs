namespace Lanterns.Logic;

/// <summary>What the store sells for money.</summary>
public sealed class KZ_GoodsDefine
{
    /// <summary>A value of <see cref="type"/>.</summary>
    public const int Present = 2;

    private const int Stones = 1011;

    private static readonly JsonFields<KZ_GoodsDefine> Fields = new()
    {
        { "id", static (goods, value) => goods.id = value.Word },
        { "idJP", static (goods, value) => goods.id = IsBuiltFor(KZ_Localization.Japanese) ? value.Word : goods.id },
        { "idEN", static (goods, value) => goods.id = IsBuiltFor(KZ_Localization.English) ? value.Word : goods.id },
        Translated.Member<KZ_GoodsDefine>("name", static (goods, value) => goods.Name = value.Word),
        { "type", static (goods, value) => goods.type = value.Int },
        { "count", static (goods, value) => goods.count = value.Int },
        Translated.Member<KZ_GoodsDefine>("price", static (goods, value) => goods.price = value.Float),
        { "special", static (goods, value) => goods.special = value.IsTrue },
        Translated.Member<KZ_GoodsDefine>("des", static (goods, value) => goods.BonusDes = value.Word),
        { "OneTime", static (goods, value) => goods.OneTime = value.IsTrue },
        { "maxBuy", static (goods, value) => goods.maxBuy = value.Int },
        { "resetCounterWeekly", static (goods, value) => goods.resetCounterWeekly = value.IsTrue },
        { "resetCounterDoubleWeekly", static (goods, value) => goods.resetCounterDoubleWeekly = value.IsTrue },
        { "displayCheck", static (goods, value) => goods.displayCheck = value.IsTrue },
        Translated.Member<KZ_GoodsDefine>("banner", static (goods, value) => goods.banner = KZ_BannerDefine.Parse(value)),
        { "eventStartTime", static (goods, value) => goods.eventStartTime = ServerTime.Read(value.Text) },
        { "eventEndTime", static (goods, value) => goods.eventEndTime = ServerTime.Read(value.Text) },
    };

    /// <summary>The number under which the platform's own store sells it.</summary>
    public string id = "";

    /// <summary>If it is empty, the number of stones is shown instead.</summary>
    public string Name = "";

    /// <summary><see cref="Present"/>; anything else: magic stones.</summary>
    public int type;

    /// <summary>Stones.</summary>
    public int count;

    /// <summary>In the currency that goes with the player's language.</summary>
    public float price;

    /// <summary>The price as the platform writes it; empty until the platform has said.</summary>
    public string localizedPriceString = "";
    public bool special;

    /// <summary>A bonus that comes with it between the two times.</summary>
    public string BonusDes = "";
    public DateTime eventStartTime;
    public DateTime eventEndTime;

    /// <summary>Only for those who have never bought anything.</summary>
    public bool OneTime;

    /// <summary>How often a player can buy it; 0: without end.</summary>
    public int maxBuy;
    public bool resetCounterWeekly;
    public bool resetCounterDoubleWeekly;

    /// <summary>It is hidden once it can't be bought any more.</summary>
    public bool displayCheck;

    /// <summary>If there is a picture, the list shows that for a time instead.</summary>
    public KZ_BannerDefine banner = new();

    /// <summary>The name that players see.</summary>
    public string Title => Name.Length > 0 ? Name : ST.Count(Stones, count);

    /// <summary>The server counts purchases under this name.</summary>
    public string Key => id[(id.LastIndexOf('.') + 1)..];

    public static KZ_GoodsDefine Parse(Json json) => Fields.Read(json, new());

    private static bool IsBuiltFor(KZ_Localization language) => KZ_ProjectSetting.Instance.buildLocalization == language;
}
