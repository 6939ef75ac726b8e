namespace Lanterns.Server;

/// <summary>What a quest has brought. Each feature adds its part in its own file.</summary>
internal sealed partial record Spoils
{
    public int Money { get; init; }

    public int Soul { get; init; }

    /// <summary>The exchange points that the player got for soul light.</summary>
    public int Points { get; set; }

    public int Exp { get; init; }

    public int Item { get; init; }

    public int ItemCount { get; init; }

    public QuestPay? First { get; init; }

    /// <summary>The UIDs of new characters.</summary>
    public List<int> Chars { get; init; } = [];

    /// <summary>The features that it has opened, by their switches.</summary>
    public string[] Opened { get; set; } = [];
}
