namespace Lanterns.Platform;

/// <summary>The folders that a game uses.</summary>
/// <param name="Saved">the game's own files on this device: written, kept, downloaded</param>
/// <param name="Shipped">the data files that come with the program</param>
/// <param name="BuiltIn">the bundles, layouts and scenes that come with the program</param>
public sealed record Folders(Folder Saved, Folder Shipped, Folder BuiltIn)
{
    /// <summary>All three inside one folder, for tests.</summary>
    public static Folders Below(string root) =>
        new(new(Path.Combine(root, "saved")), new(Path.Combine(root, "data")), new(Path.Combine(root, "builtin")));
}
