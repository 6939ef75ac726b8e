namespace Lanterns.Logic;

/// <summary>The rewards of one month, or of a welcome-back period: one for each day.</summary>
public sealed class KZ_LoginGift
{
    /// <summary>Slot 0 is never used.</summary>
    public const int MAX_INFO = 32;

    public int month;
    public int totalDay;

    /// <summary>By day, starting at 1.</summary>
    public KZ_LoginGiftInfo?[] gift = new KZ_LoginGiftInfo?[MAX_INFO];

    /// <summary>A list with a reward for each day.</summary>
    public static KZ_LoginGift Parse(Json list)
    {
        var days = new KZ_LoginGift();
        foreach (Json reward in list.Objects.Take(MAX_INFO - 1))
        {
            days.gift[++days.totalDay] = KZ_LoginGiftInfo.Parse(reward);
        }
        return days;
    }
}
