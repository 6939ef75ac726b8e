namespace Lanterns.Logic;

/// <summary>Lanterns that can be lit: what that takes and what it shows. Only the server knows who may be in them.</summary>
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

    /// <summary>By which it is found, and drawn from.</summary>
    public int type;
    public int ID;
    public string name = "";
    public string info = "";

    /// <summary>The file of its tab's picture on the event server.</summary>
    public string buttonIcon = "";
    public string buttonInfo = "";

    /// <summary>As "d-M-yyyy H:m:s"; empty for always.</summary>
    public string startTime = "";
    public string endTime = "";
    public List<string> bannerList = [];

    /// <summary>Lantern tickets pay for it too.</summary>
    public bool useTicket;
    public bool useFriendPoint;

    /// <summary>The only ticket that pays for it, and how many of it a lantern takes.</summary>
    public int exTicketID;
    public int exTicketCount;

    /// <summary>Only those see it who can pay with that ticket, or have somebody left to choose.</summary>
    public bool exTicketCheck;
    public int friendPointCount;

    /// <summary>A tenth comes with nine.</summary>
    public bool is9Plus1;
    public KZ_BannerDefine bannerCommand = new();

    /// <summary>The featured ones, who are always shown in full.</summary>
    public List<int> ultraCharList = [];

    /// <summary>After this many lanterns the player may choose one of these, at most this often.</summary>
    public int selectableGiftGachaNeed;
    public List<int> selectableGiftCharList = [];
    public int selectableGiftMax;
    public int selectableGiftGachaCount;
    public int selectableGiftGet;
    public int selectableGiftReceived;

    /// <summary>How many the player may choose now.</summary>
    public int ChoicesLeft => selectableGiftGet - selectableGiftReceived;

    public static KZ_GachaInfo Parse(Json json) => Fields.Read(json, new());

    /// <summary>It is its time, and the player has a use for it.</summary>
    public bool IsOffered() =>
        (startTime.Length == 0 || ServerTime.Now >= ServerTime.Read(startTime)) &&
        (endTime.Length == 0 || ServerTime.Now <= ServerTime.Read(endTime)) &&
        (!exTicketCheck || exTicketID < 1 || ChoicesLeft > 0 ||
            KZ_GlobalData.Instance.GetExGachaTicketData(exTicketID).count >= exTicketCount);
}
