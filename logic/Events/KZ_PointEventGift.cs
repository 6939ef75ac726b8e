namespace Lanterns.Logic;

/// <summary>A reward for this many points, or this many defeated bosses.</summary>
public sealed class KZ_PointEventGift
{
    private static readonly JsonFields<KZ_PointEventGift> Fields = new()
    {
        { "cd", static (gift, value) => gift.Condition = value.Int },
        { "kill", static (gift, value) => gift.Condition = value.Int },
        { "txt", static (gift, value) => gift.ConditionString = value.Int },
    };

    public int Condition;

    /// <summary>The number of a text; below 1 for none.</summary>
    public int ConditionString;

    public KZ_LoginGiftInfo Gift = new();

    public static KZ_PointEventGift Parse(Json json)
    {
        KZ_PointEventGift row = Fields.Read(json, new());
        row.Gift = KZ_LoginGiftInfo.Parse(json);
        return row;
    }
}
