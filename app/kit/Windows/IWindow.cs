namespace Lanterns.App;

/// <summary>Where a window's layout is, and where it hangs.</summary>
public interface IWindow
{
    /// <summary>The file below "layouts/UIPrefabs".</summary>
    static abstract string Layout { get; }

    /// <summary>The object of the scene that it hangs on.</summary>
    static virtual string Anchor => "Anchor (MiddleCenter)";
}
