namespace Lanterns.Platform;

/// <summary>The player's picture folder or gallery, from which pictures can be shared.</summary>
public interface IPictures
{
    /// <param name="name">a file name without folders: "100001_638400.png"</param>
    /// <returns>where the player finds it; null if it couldn't be saved</returns>
    string? Share(string name, byte[] png);
}

/// <summary>For games without a picture folder: remembers what was shared.</summary>
public sealed class NoPictures : IPictures
{
    public Dictionary<string, byte[]> Shared { get; } = [];

    public string? Share(string name, byte[] png)
    {
        Shared[name] = png;
        return "Pictures/" + name;
    }
}
