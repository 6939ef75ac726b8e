namespace Lanterns.Content;

/// <summary>How to make one bundle that the game loads.</summary>
/// <param name="Path">folder and file name without extension, as the game asks for it: "CharBox/Box_Mon_0001"</param>
/// <param name="Ingredients">
/// everything this file depends on besides the cookbook's sources, such as a row of a table or a label. When this text changes,
/// the file is baked again.
/// </param>
/// <param name="Make">fills the bundle; runs on any thread, at the same time as other recipes</param>
public sealed record Recipe(string Path, string Ingredients, Action<BundleWriter> Make)
{
    /// <summary>Also shipped with the program, for the time before the first download.</summary>
    public bool Ships { get; init; }
}
