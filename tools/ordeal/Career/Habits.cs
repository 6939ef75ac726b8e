namespace Lanterns.Ordeal.Career;

/// <summary>What a player does besides following the story, and going back in it when it gets too hard.</summary>
[Flags]
internal enum Habits
{
    Feasts = 1,

    /// <summary>Buys what the crew needs, and presents for those who have something to tell.</summary>
    Market = 2,

    /// <summary>Spends money on lanterns, too.</summary>
    Lanterns = 4,

    /// <summary>Takes what is free, and buys nothing.</summary>
    Thrifty = Feasts,

    Story = Market,

    Collector = Feasts | Market | Lanterns,
}
