namespace Lanterns.Platform;

/// <summary>The device's web browser, and its mail program.</summary>
public interface IBrowser
{
    /// <param name="address">checked already: a page on the web, or a letter</param>
    void Open(string address);
}

/// <summary>For a game without one: remembers what it would have shown.</summary>
public sealed class NoBrowser : IBrowser
{
    public List<string> Opened { get; } = [];

    public void Open(string address) => Opened.Add(address);
}
