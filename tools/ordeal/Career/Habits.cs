namespace Lanterns.Ordeal.Career;

/// <summary>What a player does besides the story.</summary>
[Flags]
internal enum Habits
{
    /// <summary>Follows the story, and goes back in it when it gets too hard.</summary>
    Story = 0,

    Feasts = 1,

    /// <summary>Buys for money what there is to want, and gives presents.</summary>
    Trade = 2,

    /// <summary>Takes what is free, and buys nothing.</summary>
    Thrifty = Feasts,

    Collector = Feasts | Trade,
}
