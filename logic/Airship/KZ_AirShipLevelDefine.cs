namespace Lanterns.Logic;

/// <summary>A level of the ship, of a device or of a ship's skill.</summary>
public sealed class KZ_AirShipLevelDefine
{
    private static readonly JsonFields<KZ_AirShipLevelDefine> Fields = new()
    {
        { "level", static (row, value) => row.level = value.Int },
        { "exp", static (row, value) => row.exp = value.Int },
        { "price", static (row, value) => row.price = value.Int },
    };

    public int level;

    /// <summary>The total experience at which it starts.</summary>
    public int exp;

    /// <summary>The price of reaching this level.</summary>
    public int price;

    /// <summary>The experience up to the next level, and where that starts; 0 at the highest level.</summary>
    public int expDef;
    public int expNext;

    public void ParseJSONObject(Json json) => Fields.Read(json, this);

    /// <summary>Starts with the lowest level.</summary>
    public static List<KZ_AirShipLevelDefine> ParseJSONArray(Json list)
    {
        List<KZ_AirShipLevelDefine> rows = [.. list.Items.Select(static item => Fields.Read(item, new()))];
        for (int i = 0; i + 1 < rows.Count; i++)
        {
            rows[i].expNext = rows[i + 1].exp;
            rows[i].expDef = rows[i].expNext - rows[i].exp;
        }
        return rows;
    }

    /// <summary>The index of the level for this experience; -1 if it isn't enough for the first.</summary>
    public static int IndexOf(List<KZ_AirShipLevelDefine> rows, int exp)
    {
        int next = rows.FindIndex(row => row.exp > exp);
        return next < 0 ? rows.Count - 1 : next - 1;
    }
}
