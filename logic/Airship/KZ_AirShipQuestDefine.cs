namespace Lanterns.Logic;

/// <summary>A voyage: its price, when it is available, and its stations.</summary>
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

    /// <summary>Added to the first number of the voyages' names in the table of texts.</summary>
    public int nameID;
    public int groupNameID;
    public int icon;
    public int groupIcon;
    public int world;

    public int chapter;

    /// <summary>How the list labels it: story, event and so on.</summary>
    public int type;
    public int stamina;

    /// <summary>The price in miles; if it is below 1, <see cref="ticketID"/> pays for it.</summary>
    public int flightMiles;
    public int ticketID;
    public int ticketCount;

    /// <summary>The voyage that must be completed first; 0 if there is none.</summary>
    public int depend;
    public string BG = "";
    public string BGM = "";

    /// <summary>When it is available; always, if empty.</summary>
    public List<KZ_AirShipQuestTimeDefine> timeList = [];

    /// <summary>What the server can draw for random stations.</summary>
    public List<KZ_AirShipQuestPointExploreDefine> explorePool = [];

    /// <summary>Its stations. It starts at 0.</summary>
    public Dictionary<int, KZ_AirShipQuestPointDefine> pointList = [];

    public static KZ_AirShipQuestDefine Parse(Json json) => Fields.Read(json, new());

    /// <summary>The seconds until it closes; -1 if it is closed, or never closes.</summary>
    public int GetEndTime() => timeList.SelectMany(static time => time.GetEnds(ServerTime.Now)).DefaultIfEmpty(-1).Min();
}
