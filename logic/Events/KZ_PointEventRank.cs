namespace Lanterns.Logic;

/// <summary>A captain's line on the board of a feast.</summary>
public sealed class KZ_PointEventRank
{
    private static readonly JsonFields<KZ_PointEventRank> Fields = new()
    {
        { "name", static (row, value) => row.name = value.Typed },
        { "charid", static (row, value) => row.charID = value.Int },
        { "charlevel", static (row, value) => row.charLevel = value.Int },
        { "point", static (row, value) => row.point = value.Int },
        { "rank", static (row, value) => row.rank = value.Int },
        { "level", static (row, value) => row.playerRank = value.Int },
    };

    /// <summary>The character who is shown for the captain.</summary>
    public int charID;
    public int charLevel;
    public string name = "";
    public int point;
    public int rank;

    /// <summary>The captain's own level.</summary>
    public int playerRank;

    public static KZ_PointEventRank Parse(Json json) => Fields.Read(json, new());
}
