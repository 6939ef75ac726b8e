namespace Lanterns.Logic;

/// <summary>Banners that the server lists in a file of its own. The device keeps the file as it came.</summary>
public abstract class BannerFile<TSelf> : CachedTable<TSelf>
    where TSelf : BannerFile<TSelf>, new()
{
    public List<KZ_BannerDefine> BannerList { get; } = [];

    /// <summary>The list's name in the file.</summary>
    protected abstract string ListName { get; }

    public override void Reset()
    {
        base.Reset();
        md5 = "";
        BannerList.Clear();
    }

    protected virtual KZ_BannerDefine ParseBanner(Json banner) => KZ_BannerDefine.Parse(banner);

    protected override void ReadFile(string text, Json json)
    {
        md5 = KZ_Define.CalculateMD5(text);
        BannerList.AddRange(json[ListName].Objects.Select(ParseBanner));
    }

    protected override void Write(JsonWriter file) => throw new NotSupportedException("The server writes this file.");
}
