namespace Lanterns.Server;

/// <summary>An item or a character that an enemy leaves behind.</summary>
internal sealed record Drop(int Item, int ItemCount, int Char, int Level)
{
    /// <summary>Only who strikes harder than needed gets it.</summary>
    public bool ForOverkill { get; init; }
}
