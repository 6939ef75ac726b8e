namespace Lanterns.App;

/// <summary>Loads a collection of sprites. Labels need no loading, as layouts write them in the player's language.</summary>
public sealed class KZ_AssetsBundleCollectionDataClass : Loader
{
    public SpriteCollection? Data { get; private set; }

    /// <summary>Uses the object's loader, and adds one if it has none.</summary>
    public static KZ_AssetsBundleCollectionDataClass Load(Node go, string path)
    {
        var loader = go.GetOrAdd<KZ_AssetsBundleCollectionDataClass>();
        loader.Load(path);
        return loader;
    }

    public void Load(string path) => (Data, Loaded) = (Game.Assets.Sprites(path), true);

    public override void Reset()
    {
        base.Reset();
        Data = null;
    }
}
