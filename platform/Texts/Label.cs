namespace Lanterns.Platform;

/// <summary>A word on a button or a heading, in each language.</summary>
/// <param name="Name">"Common/YES"</param>
/// <param name="Words">by language: "en", "tc", "jp", "sc"</param>
/// <param name="Language">the one to show; null for the player's</param>
public sealed record Label(string Name, IReadOnlyDictionary<string, string> Words, string? Language = null)
{
    public string In(string language) => Words.GetValueOrDefault(Language ?? language, "");
}
