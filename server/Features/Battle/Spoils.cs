namespace Lanterns.Server;

/// <summary>What a won quest gave.</summary>
internal sealed record Spoils
{
    public int Money { get; init; }

    public int Soul { get; init; }

    public int Exp { get; init; }

    public int Item { get; init; }

    public int ItemCount { get; init; }

    public QuestPay? First { get; init; }

    /// <summary>The UIDs of new characters.</summary>
    public List<int> Chars { get; init; } = [];
}
