namespace Lanterns.Logic;

/// <summary>One row of a world boss's ranking.</summary>
public sealed class KZ_AirShipWorldBossLogDefine
{
    private static readonly JsonFields<KZ_AirShipWorldBossLogDefine> Fields = new()
    {
        { "uid", static (row, value) => row.uid = value.Int },
        { "name", static (row, value) => row.name = value.Typed },
        { "rank", static (row, value) => row.rank = value.Int },
        { "leaderID", static (row, value) => row.leaderID = value.Int },
        { "damage", static (row, value) => row.damage = value.Long },
        { "count", static (row, value) => row.count = value.Int },
    };

    public int uid;
    public string name = "";
    public int rank;
    public int leaderID;
    public long damage;
    public int count;

    public void ParseJSONObject(Json json) => Fields.Read(json, this);
}
