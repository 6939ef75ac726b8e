namespace Lanterns.Logic;

/// <summary>What the home screen advertises.</summary>
public sealed class KZ_BannerTable : BannerFile<KZ_BannerTable>
{
    public override string FILENAME => "/Data/KZ_BannerDefine.json";

    protected override string ListName => "Banner";
}
