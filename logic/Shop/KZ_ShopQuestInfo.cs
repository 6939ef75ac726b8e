namespace Lanterns.Logic;

/// <summary>A way to a quest, as the quest shop sells it.</summary>
public sealed class KZ_ShopQuestInfo
{
    private static readonly JsonFields<KZ_ShopQuestInfo> Fields = new()
    {
        { "count", static (info, value) => info.count = value.Int },
        { "countMax", static (info, value) => info.countMax = value.Int },
        { "buyTime", static (info, value) => info.buyTime = value.Int },
        { "id", static (info, value) => info.ID = value.Int },
        { "name", static (info, value) => info.name = value.Int },
        { "icon", static (info, value) => info.icon = value.Int },
        { "group", static (info, value) => info.group = value.Int },
        { "groupName", static (info, value) => info.groupName = value.Word },
        { "des", static (info, value) => info.des = value.Word },
        { "stonePrice", static (info, value) => info.stonePrice = value.Int },
        { "ticketPrice", static (info, value) => info.ticketPrice = value.Int },
        { "useTicket", static (info, value) => info.useTicket = value.Flag },
        { "useStone", static (info, value) => info.useStone = value.Flag },
        { "singleEnter", static (info, value) => info.singleEnter = value.Flag },
    };

    private const int Names = 500000;

    /// <summary>How often it was bought, and how often it can be.</summary>
    public int count;
    public int countMax;
    public int buyTime;

    public int ID;
    public int name;
    public int icon;

    /// <summary>Those of a series stand together; 0: it stands alone.</summary>
    public int group;
    public string groupName = "";
    public string des = "";
    public int stonePrice = 1;
    public int ticketPrice = 1;
    public bool useTicket = true;
    public bool useStone = true;

    /// <summary>For one voyage, not for some hours.</summary>
    public bool singleEnter;

    public string Title => ST.s(Names + name);

    public bool IsSoldOut => count >= countMax;

    public static KZ_ShopQuestInfo Parse(Json json) => Fields.Read(json, new());
}
