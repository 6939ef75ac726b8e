namespace Lanterns.Logic;

/// <summary>A request about characters who explore far islands. Every reply may hold the new state of the maps.</summary>
public abstract class ExploreClient(string verb) : KZ_Client(verb)
{
    private static readonly JsonFields<ExploreClient> Fields = new(Shared<ExploreClient>())
    {
        { "serverTS", static (_, value) => Data.UpdateServerTime((uint)value.Long, false) },
        { "explore", static (_, value) => ReadAll(value) },
        { "exploreData", static (_, value) => Read(value) },
        { "exploreCount", static (_, value) => Data.playerData.exploreCount = value.Int },
        { "exploreCharUIDList", static (_, value) => Data.ReadExploring(value) },
        { "mapDeleted", static (_, value) => Data.exploreMap.Remove(value.Int) },
    };

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);

    private static void ReadAll(Json maps)
    {
        Data.exploreMap.Clear();
        foreach (Json map in maps.Objects)
        {
            Read(map);
        }
    }

    private static void Read(Json map)
    {
        if (map.IsObject)
        {
            var data = new JX_ExploreData();
            data.ParseJSONObject(map);
            Data.exploreMap[data.map] = data;
        }
    }
}
