namespace Lanterns.Platform;

/// <summary>A scene that is being loaded.</summary>
public sealed class SceneLoad(string name)
{
    public string Name { get; } = name;

    /// <summary>Its objects were made, so it can open at once.</summary>
    public bool IsReady => Template != null;

    /// <summary>Lets it open as soon as it is ready.</summary>
    public bool MayOpen { get; set; }

    public bool IsOpen { get; internal set; }

    internal Node? Template { get; set; }
}
