namespace Lanterns.Server;

/// <summary>A character who explores an island.</summary>
internal sealed class Explorer
{
    public int Uid { get; set; }

    /// <summary>When they went ashore.</summary>
    public long Since { get; set; }

    /// <summary>The time up to which their money was brought to the shed.</summary>
    public long MoneyTime { get; set; }

    /// <summary>The same for the things that they find.</summary>
    public long ItemTime { get; set; }
}
