namespace Lanterns.Logic;

/// <summary>One of several presents of which a character may give.</summary>
public sealed class JX_CharHeartRateGiftDefine
{
    /// <summary>Its weight.</summary>
    public int rate;

    /// <summary>The weights up to and including its own.</summary>
    public int rateArea;
    public KZ_Gift gift = new();
}
