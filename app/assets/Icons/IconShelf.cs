namespace Lanterns.App;

/// <summary>A cache for one kind of icons.</summary>
/// <param name="format">the path for a number</param>
/// <param name="fallback">the path of the picture for icons that don't exist</param>
internal sealed class IconShelf(string format, string fallback)
{
    private readonly Dictionary<int, AssetsBundleObj> known = [];
    private readonly Queue<(int Id, AssetsBundleObj Icon)> waiting = [];

    /// <param name="force">load it now, even if that has failed before</param>
    public AssetsBundleObj Get(int id, bool force)
    {
        if (!known.TryGetValue(id, out AssetsBundleObj? icon))
        {
            known.Add(id, icon = new());
            waiting.Enqueue((id, icon));
        }
        if (force && icon.texture == null)
        {
            Load(id, icon);
        }
        return icon;
    }

    /// <summary>Loads some of the waiting icons.</summary>
    public void Step()
    {
        for (int count = 0; count < KZ_AssetsBundleManageClass.MAX_COUNT && waiting.TryDequeue(out var next);)
        {
            if (!next.Icon.Loaded)
            {
                Load(next.Id, next.Icon);
                count++;
            }
        }
    }

    /// <summary>Empties the cache. Icons that are still waiting are loaded all the same.</summary>
    public void Clear() => known.Clear();

    private void Load(int id, AssetsBundleObj icon)
    {
        Assets assets = Game.Current.Assets;
        icon.texture = assets.Texture(string.Format(format, id)) ?? assets.Texture(fallback);
        icon.Loaded = true;
    }
}
