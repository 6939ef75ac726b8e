namespace Lanterns.Logic;

/// <summary>All lanterns on offer, as the server last listed them.</summary>
public sealed class KZ_GachaList : Lasting<KZ_GachaList>
{
    public List<KZ_GachaInfo> infoList { get; } = [];

    /// <summary>What <see cref="Find"/> returns for an unknown type.</summary>
    public KZ_GachaInfo dummyInfo { get; } = new();

    public KZ_GachaInfo Find(int gachaType) => infoList.Find(info => info.type == gachaType) ?? dummyInfo;

    public void Reset() => infoList.Clear();
}
