namespace Lanterns.Logic;

public enum JX_ExploreItemPoolType
{
    SPECIALTY = 1,
    OTHER = 2,
    PEACH = 3,
    TREASURE = 4,
    RARE = 5,
}

/// <summary>A map that characters can explore, and its zones.</summary>
public sealed class JX_Explore2Define
{
    public int map;
    public List<int> zoneList = [];

    /// <summary>The zone that the leader and the keeper of the warehouse belong to.</summary>
    public int leaderZone;

    /// <summary>By zone.</summary>
    public Dictionary<int, JX_Explore2DropDefine> ItemPool { get; } = [];

    public static JX_Explore2Define ParseJSONObject(int map, Json json)
    {
        var define = new JX_Explore2Define
        {
            map = map,
            zoneList = json.AllOf("zone").LastOrDefault().Ints(),
            leaderZone = json.AllOf("leaderZone").LastOrDefault().Int,
        };
        foreach (int zone in define.zoneList)
        {
            if (json[$"{zone}"] is { IsObject: true } drops)
            {
                define.ItemPool.TryAdd(zone, JX_Explore2DropDefine.ParseJSONObject(zone, drops));
            }
        }
        return define;
    }

    /// <summary>None for an unknown zone.</summary>
    public JX_Explore2DropDefine? Find(int questID)
    {
        JX_Explore2DropDefine? drops = ItemPool.GetValueOrDefault(questID);
        if (drops == null)
        {
            KZ_Log.Log($"ItemPool {questID} not find !");
        }
        return drops;
    }
}
