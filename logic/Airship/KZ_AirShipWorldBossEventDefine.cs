namespace Lanterns.Logic;

/// <summary>When a great beast appears.</summary>
public sealed class KZ_AirShipWorldBossEventDefine
{
    private static readonly JsonFields<KZ_AirShipWorldBossEventDefine> Fields = new()
    {
        { "eventID", static (one, value) => one.eventID = value.Int },
        { "bossID", static (one, value) => one.bossID = value.Int },
        { "name", static (one, value) => one.name = value.Word },
        { "time", static (one, value) => one.timeList = KZ_AirShipQuestTimeDefine.ParseAll(value) ?? one.timeList },
    };

    public int eventID;
    public int bossID;
    public string name = "";
    public List<KZ_AirShipQuestTimeDefine> timeList = [];

    public static KZ_AirShipWorldBossEventDefine Parse(Json json) => Fields.Read(json, new());
}
