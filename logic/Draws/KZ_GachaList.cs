namespace Lanterns.Logic;

/// <summary>All lanterns that can be lit, as the server last told them.</summary>
public sealed class KZ_GachaList : Lasting<KZ_GachaList>
{
    public List<KZ_GachaInfo> infoList { get; } = [];

    /// <summary>Stands for those that aren't there.</summary>
    public KZ_GachaInfo dummyInfo { get; } = new();

    public KZ_GachaInfo Find(int gachaType) => infoList.Find(info => info.type == gachaType) ?? dummyInfo;

    public void Reset() => infoList.Clear();
}
