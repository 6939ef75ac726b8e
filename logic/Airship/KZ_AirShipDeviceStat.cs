namespace Lanterns.Logic;

/// <summary>What a device contributes at one level.</summary>
public sealed class KZ_AirShipDeviceStat
{
    public int level;
    public KZ_LevelStat stat;

    public static KZ_AirShipDeviceStat Parse(Json json)
    {
        var row = new KZ_AirShipDeviceStat { level = json.AllOf("level").LastOrDefault().Int };
        row.stat.ParseJSONObject(json);
        return row;
    }
}
