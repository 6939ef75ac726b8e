namespace Lanterns.Content;

/// <summary>One file that the game loads, and how it is made.</summary>
/// <param name="Path">folder and file name without extension, as the game asks for it: "CharBox/Box_Mon_0001"</param>
/// <param name="Ingredients">
/// everything that this one file depends on beside the cookbook's sources: a row of a table, a label. It is baked again when
/// this text changes.
/// </param>
/// <param name="Make">fills the bundle; runs on any thread, beside others</param>
public sealed record Recipe(string Path, string Ingredients, Action<BundleWriter> Make)
{
    /// <summary>Comes with the program as well, for the time before the first download.</summary>
    public bool Ships { get; init; }
}
