namespace Lanterns.Logic;

/// <summary>A voyage: what it costs, when it can be flown, and the stations on its chart.</summary>
public sealed class KZ_AirShipQuestDefine
{
    private static readonly JsonFields<KZ_AirShipQuestDefine> Fields = new()
    {
        { "id", static (quest, value) => quest.id = value.Int },
        { "nameID", static (quest, value) => quest.nameID = value.Int },
        { "icon", static (quest, value) => quest.icon = value.Int },
        { "groupNameID", static (quest, value) => quest.groupNameID = value.Int },
        { "groupIcon", static (quest, value) => quest.groupIcon = value.Int },
        { "world", static (quest, value) => quest.world = value.Int },
        { "chapter", static (quest, value) => quest.chapter = value.Int },
        { "type", static (quest, value) => quest.type = value.Int },
        { "stamina", static (quest, value) => quest.stamina = value.Int },
        { "flightMiles", static (quest, value) => quest.flightMiles = value.Int },
        { "ticketID", static (quest, value) => quest.ticketID = value.Int },
        { "ticketCount", static (quest, value) => quest.ticketCount = value.Int },
        { "depend", static (quest, value) => quest.depend = value.Int },
        { "bg", static (quest, value) => quest.BG = value.Word },
        { "bgm", static (quest, value) => quest.BGM = value.Word },
        { "time", static (quest, value) => quest.timeList = KZ_AirShipQuestTimeDefine.ParseAll(value) ?? quest.timeList },
        {
            "pool", static (quest, value) => quest.explorePool = value.IsArray
                ? [.. value.Objects.Select(KZ_AirShipQuestPointExploreDefine.Parse)]
                : quest.explorePool
        },
        {
            "point", static (quest, value) => quest.pointList = value.IsObject
                ? value.Members.Select(static member => KZ_AirShipQuestPointDefine.Parse(member.Value))
                    .ToDictionary(static point => point.id)
                : quest.pointList
        },
    };

    public int id;

    /// <summary>Texts, as many further on as all names of voyages are.</summary>
    public int nameID;
    public int groupNameID;
    public int icon;
    public int groupIcon;
    public int world;

    /// <summary>The group within its world.</summary>
    public int chapter;

    /// <summary>What the list calls it: a tale, a feast, ...</summary>
    public int type;
    public int stamina;

    /// <summary>What a flight costs; below 1 it is paid for with <see cref="ticketID"/>.</summary>
    public int flightMiles;
    public int ticketID;
    public int ticketCount;

    /// <summary>The voyage that has to be flown before; 0: none.</summary>
    public int depend;
    public string BG = "";
    public string BGM = "";

    /// <summary>When it can be flown; empty: always.</summary>
    public List<KZ_AirShipQuestTimeDefine> timeList = [];

    /// <summary>What the server draws from for stations that are left to chance.</summary>
    public List<KZ_AirShipQuestPointExploreDefine> explorePool = [];

    /// <summary>Its stations. A flight begins at 0.</summary>
    public Dictionary<int, KZ_AirShipQuestPointDefine> pointList = [];

    public static KZ_AirShipQuestDefine Parse(Json json) => Fields.Read(json, new());

    /// <summary>The seconds until it closes, of what is open now; -1 when nothing is.</summary>
    public int GetEndTime() => timeList.SelectMany(static time => time.GetEnds(ServerTime.Now)).DefaultIfEmpty(-1).Min();
}
