namespace Lanterns.App;

/// <summary>Names a window's layout and its place in the scene.</summary>
public interface IWindow
{
    /// <summary>A file in "layouts/UIPrefabs".</summary>
    static abstract string Layout { get; }

    /// <summary>The object in the scene that becomes its parent.</summary>
    static virtual string Anchor => "Anchor (MiddleCenter)";
}
