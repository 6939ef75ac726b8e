namespace Lanterns.Platform;

/// <summary>The player's own pictures, from where they can be shown to others.</summary>
public interface IPictures
{
    /// <param name="name">a file name without folders: "100001_638400.png"</param>
    /// <returns>where the player finds it, to be told; null when it couldn't be put there</returns>
    string? Share(string name, byte[] png);
}

/// <summary>For a game without them: remembers what was shared.</summary>
public sealed class NoPictures : IPictures
{
    public Dictionary<string, byte[]> Shared { get; } = [];

    public string? Share(string name, byte[] png)
    {
        Shared[name] = png;
        return "Pictures/" + name;
    }
}
