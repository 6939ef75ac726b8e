namespace Lanterns.Platform;

/// <summary>The device's clipboard.</summary>
public interface IClipboard
{
    void Copy(string text);
}

/// <summary>For games without a clipboard: remembers what was copied.</summary>
public sealed class NoClipboard : IClipboard
{
    public List<string> Copied { get; } = [];

    public void Copy(string text) => Copied.Add(text);
}
