namespace Lanterns.App;

/// <summary>An icon, shared by everything that shows it. Its picture is loaded within some frames.</summary>
public sealed class AssetsBundleObj
{
    public bool Loaded { get; internal set; }

    public Texture? texture { get; internal set; }
}
