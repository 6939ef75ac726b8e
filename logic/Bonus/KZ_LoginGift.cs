namespace Lanterns.Logic;

/// <summary>The rewards of one month, or of a welcome-back period: one for each day.</summary>
public sealed class KZ_LoginGift
{
    /// <summary>Slot 0 is never used.</summary>
    public const int MAX_INFO = 32;

    public int month;
    public int totalDay;

    /// <summary>By day, from 1 on.</summary>
    public KZ_LoginGiftInfo?[] gift = new KZ_LoginGiftInfo?[MAX_INFO];
}
