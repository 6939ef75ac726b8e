namespace Lanterns.Server;

/// <summary>A text for players, in the four languages of the game.</summary>
internal sealed record Text(string Traditional, string Japanese, string Simplified, string English)
{
    /// <param name="language">as clients number them</param>
    public string In(int language) => language switch
    {
        1 => Japanese,
        2 => Simplified,
        3 => English,
        _ => Traditional,
    };
}
