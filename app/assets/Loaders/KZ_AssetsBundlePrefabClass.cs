namespace Lanterns.App;

/// <summary>Fetches a template.</summary>
public sealed class KZ_AssetsBundlePrefabClass : Loader
{
    /// <summary>A new copy, switched off. It belongs to whoever asked for it, and hangs nowhere yet.</summary>
    public Node? Data { get; private set; }

    /// <summary>Uses the object's own loader, or gives it one.</summary>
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
