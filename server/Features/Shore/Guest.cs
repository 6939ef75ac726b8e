namespace Lanterns.Server;

/// <summary>Somebody of the crew who is ashore.</summary>
internal sealed class Guest
{
    public int Uid { get; set; }

    /// <summary>When they went, and since when money and things haven't been brought to the shed.</summary>
    public long Since { get; set; }

    public long MoneyTime { get; set; }

    public long ItemTime { get; set; }
}
