namespace Lanterns.Logic;

/// <summary>A kind of lanterns on offer: their price and what the screen shows. Only the server knows the odds.</summary>
public sealed class KZ_GachaInfo
{
    private static readonly JsonFields<KZ_GachaInfo> Fields = new()
    {
        { "type", static (info, value) => info.type = value.Int },
        { "id", static (info, value) => info.ID = value.Int },
        { "name", static (info, value) => info.name = value.Word },
        { "info", static (info, value) => info.info = value.Word },
        { "buttonIcon", static (info, value) => info.buttonIcon = value.Word },
        { "buttonInfo", static (info, value) => info.buttonInfo = value.Word },
        { "startTime", static (info, value) => info.startTime = value.Word },
        { "endTime", static (info, value) => info.endTime = value.Word },
        { "banner", static (info, value) => info.bannerList = [.. value.Items.Select(static one => one.Text).OfType<string>()] },
        { "ticket", static (info, value) => info.useTicket = value.Flag },
        { "friendPoint", static (info, value) => info.useFriendPoint = value.Flag },
        { "exTicketID", static (info, value) => info.exTicketID = value.Int },
        { "exTicketCount", static (info, value) => info.exTicketCount = value.Int },
        { "exTicketCheck", static (info, value) => info.exTicketCheck = value.Flag },
        { "friendPointCount", static (info, value) => info.friendPointCount = value.Int },
        { "9Plus1", static (info, value) => info.is9Plus1 = value.Flag },
        { "bannerCommand", static (info, value) => info.bannerCommand = KZ_BannerDefine.ParseShort(value) },
        { "ultraChar", static (info, value) => info.ultraCharList.AddRange(value.Ints()) },
        { "selectableGiftGachaNeed", static (info, value) => info.selectableGiftGachaNeed = value.Int },
        { "selectableGiftChar", static (info, value) => info.selectableGiftCharList.AddRange(value.Ints()) },
        { "selectableGiftMax", static (info, value) => info.selectableGiftMax = value.Int },
        { "selectableGiftGachaCount", static (info, value) => info.selectableGiftGachaCount = value.Int },
        { "selectableGiftGet", static (info, value) => info.selectableGiftGet = value.Int },
        { "selectableGiftReceived", static (info, value) => info.selectableGiftReceived = value.Int },
    };

    /// <summary>The number by which the game looks it up, and which a draw names.</summary>
    public int type;
    public int ID;
    public string name = "";
    public string info = "";

    /// <summary>The picture on its tab: a file on the event server.</summary>
    public string buttonIcon = "";
    public string buttonInfo = "";

    /// <summary>When the offer begins, as "d-M-yyyy H:m:s"; empty for always.</summary>
    public string startTime = "";
    public string endTime = "";
    public List<string> bannerList = [];

    /// <summary>The player can also pay with lantern tickets.</summary>
    public bool useTicket;
    public bool useFriendPoint;

    /// <summary>The special ticket that alone pays for it, and how many one lantern costs; 0 for none.</summary>
    public int exTicketID;
    public int exTicketCount;

    /// <summary>Hides the offer from players who can't pay with that ticket and have no free choice left.</summary>
    public bool exTicketCheck;
    public int friendPointCount;

    /// <summary>Whoever lights nine gets a tenth.</summary>
    public bool is9Plus1;
    public KZ_BannerDefine bannerCommand = new();

    /// <summary>Featured characters, who always get a scene of their own when they are drawn.</summary>
    public List<int> ultraCharList = [];

    /// <summary>After this many lanterns the player may choose a character from the list, up to the maximum.</summary>
    public int selectableGiftGachaNeed;
    public List<int> selectableGiftCharList = [];
    public int selectableGiftMax;
    public int selectableGiftGachaCount;
    public int selectableGiftGet;
    public int selectableGiftReceived;

    /// <summary>The free choices that the player hasn't used.</summary>
    public int ChoicesLeft => selectableGiftGet - selectableGiftReceived;

    public static KZ_GachaInfo Parse(Json json) => Fields.Read(json, new());

    /// <summary>Whether the player sees the offer now.</summary>
    public bool IsOffered() =>
        (startTime.Length == 0 || ServerTime.Now >= ServerTime.Read(startTime)) &&
        (endTime.Length == 0 || ServerTime.Now <= ServerTime.Read(endTime)) &&
        (!exTicketCheck || exTicketID < 1 || ChoicesLeft > 0 ||
            KZ_GlobalData.Instance.GetExGachaTicketData(exTicketID).count >= exTicketCount);
}
