namespace Lanterns.Logic;

/// <summary>What one zone gives to those who explore it.</summary>
public sealed class JX_Explore2DropDefine
{
    public int area;
    public int money;

    /// <summary>By kind, see <see cref="JX_ExploreItemPoolType"/>: the pool that items are drawn from.</summary>
    public Dictionary<int, int> dropTable { get; } = [];

    public static JX_Explore2DropDefine ParseJSONObject(int area, Json json)
    {
        var define = new JX_Explore2DropDefine { area = area, money = json.AllOf("money").LastOrDefault().Int };
        foreach ((int kind, Json pool) in json.AllOf("itemPool").SelectMany(static pools => pools.ByNumber)
            .Where(static one => one.Number >= 1))
        {
            define.dropTable.TryAdd(kind, pool.Int);
        }
        return define;
    }

    /// <summary>0 when the zone has no such pool.</summary>
    public int Find(int type)
    {
        if (!dropTable.TryGetValue(type, out int pool))
        {
            KZ_Log.Log($"dropTable {type} not find !");
        }
        return pool;
    }
}
