namespace Lanterns.Logic;

/// <summary>Who explores one of the open maps.</summary>
public sealed class JX_ExploreData
{
    private static readonly JsonFields<JX_ExploreData> Fields = new()
    {
        { "map", static (data, value) => data.map = value.Int },
        { "openTime", static (data, value) => data.openTime = value.Long },
        { "totalChar", static (data, value) => data.totalChar = value.Int },
        { "moneyLimit", static (data, value) => data.moneyLimit = value.Int },
        { "itemLimit", static (data, value) => data.itemLimit = value.Int },
        { "waiting", static (data, value) => data.waiting = value.Flag },
        { "zone", static (data, value) => data.ReadPlaces(value) },
    };

    public int map;
    public long openTime;
    public int totalChar;
    public int moneyLimit;
    public int itemLimit;

    /// <summary>Something has been found and not collected yet, even if its finder has left.</summary>
    public bool waiting;
    public JX_ExploreChar? leaderChar;
    public JX_ExploreChar? warehouseChar;

    /// <summary>By zone.</summary>
    public Dictionary<int, JX_ExploreChar> memberCharList { get; } = [];

    public void ParseJSONObject(Json json)
    {
        leaderChar = warehouseChar = null;
        memberCharList.Clear();
        Fields.Read(json, this);
    }

    private void ReadPlaces(Json places)
    {
        foreach ((string place, Json character) in places.Members.Where(static place => place.Value.IsObject))
        {
            JX_ExploreChar parsed = JX_ExploreChar.ParseJSONObject(character);
            if (place.Equals("leader", StringComparison.OrdinalIgnoreCase))
            {
                leaderChar = parsed;
            }
            else if (place.Equals("warehouse", StringComparison.OrdinalIgnoreCase))
            {
                warehouseChar = parsed;
            }
            else if (int.TryParse(place, out int zone))
            {
                memberCharList[zone] = parsed;
            }
        }
    }
}
