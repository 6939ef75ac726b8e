namespace Lanterns.Server;

/// <summary>An item or a character that an enemy leaves behind.</summary>
internal sealed record Drop(int Item, int ItemCount, int Char, int Level)
{
    /// <summary>Only dropped if the last hit was harder than necessary.</summary>
    public bool ForOverkill { get; init; }
}
