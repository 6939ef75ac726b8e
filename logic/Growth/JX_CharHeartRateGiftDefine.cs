namespace Lanterns.Logic;

/// <summary>One of several presents from which a character gives one at random.</summary>
public sealed class JX_CharHeartRateGiftDefine
{
    /// <summary>Its weight among them.</summary>
    public int rate;

    /// <summary>The sum of the weights up to and including its own.</summary>
    public int rateArea;
    public KZ_Gift gift = new();
}
