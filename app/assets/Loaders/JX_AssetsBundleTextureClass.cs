/*
 * Gets the picture within the call to Load, so Loaded is true afterwards even if texture is null.
 */
namespace Lanterns.App;

/// <summary>Loads a picture.</summary>
public sealed class JX_AssetsBundleTextureClass : Loader
{
    public Texture? texture { get; private set; }

    public void Load(string path) => (texture, Loaded) = (Game.Assets.Texture(path), true);

    public override void Reset()
    {
        base.Reset();
        texture = null;
    }
}
