namespace Lanterns.App;

/// <summary>Loads a template.</summary>
public sealed class KZ_AssetsBundlePrefabClass : Loader
{
    /// <summary>A new copy, inactive and without a parent, which belongs to the caller.</summary>
    public Node? Data { get; private set; }

    /// <summary>Uses the object's loader, and adds one if it has none.</summary>
    public static KZ_AssetsBundlePrefabClass Load(Node go, string path)
    {
        var loader = go.GetOrAdd<KZ_AssetsBundlePrefabClass>();
        loader.Load(path);
        return loader;
    }

    public void Load(string path)
    {
        (Data, Loaded) = (Templates.Copy(path), true);
        if (Data != null)
        {
            Data.Active = false;
        }
    }

    public override void Reset()
    {
        base.Reset();
        Data = null;
    }
}
