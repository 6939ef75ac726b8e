namespace Lanterns.Platform;

/// <summary>The device's web browser, and its mail program.</summary>
public interface IBrowser
{
    /// <param name="address">a page on the web or a mail address, which was already checked</param>
    void Open(string address);
}

/// <summary>For games without a browser: remembers what it would have opened.</summary>
public sealed class NoBrowser : IBrowser
{
    public List<string> Opened { get; } = [];

    public void Open(string address) => Opened.Add(address);
}
