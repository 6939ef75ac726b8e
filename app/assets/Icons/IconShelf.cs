namespace Lanterns.App;

/// <summary>The icons of one kind.</summary>
/// <param name="format">makes the path of a number</param>
/// <param name="fallback">stands in for an icon that doesn't exist</param>
internal sealed class IconShelf(string format, string fallback)
{
    private readonly Dictionary<int, AssetsBundleObj> known = [];
    private readonly Queue<(int Id, AssetsBundleObj Icon)> waiting = [];

    /// <param name="force">fetch it now, and again if it has no picture</param>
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

    /// <summary>Fetches those whose turn it is.</summary>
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

    /// <summary>Those on their way still come: somebody waits for them.</summary>
    public void Clear() => known.Clear();

    private void Load(int id, AssetsBundleObj icon)
    {
        Assets assets = Game.Current.Assets;
        icon.texture = assets.Texture(string.Format(format, id)) ?? assets.Texture(fallback);
        icon.Loaded = true;
    }
}
