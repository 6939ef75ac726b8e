namespace Lanterns.Logic;

/// <summary>What everybody in a range of ranks gets at the end.</summary>
public sealed class KZ_PointEventGiftRank
{
    private static readonly JsonFields<KZ_PointEventGiftRank> Fields = new()
    {
        { "begin", static (gift, value) => gift.RangeBegin = value.Int },
        { "end", static (gift, value) => gift.RangeEnd = value.Int },
        { "txt", static (gift, value) => gift.ConditionString = value.Int },
    };

    /// <summary>The best rank of the range.</summary>
    public int RangeBegin;
    public int RangeEnd;

    /// <summary>The number of a text.</summary>
    public int ConditionString;

    public KZ_Gift Gift = new();

    public static KZ_PointEventGiftRank Parse(Json json)
    {
        KZ_PointEventGiftRank row = Fields.Read(json, new());
        row.Gift.ParseJSONObject(json);
        return row;
    }
}
