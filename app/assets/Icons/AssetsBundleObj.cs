namespace Lanterns.App;

/// <summary>An icon, shared by all who asked for it. It fills in within some frames.</summary>
public sealed class AssetsBundleObj
{
    public bool Loaded { get; internal set; }

    public Texture? texture { get; internal set; }
}
