/*
 * Supplies only the file's path and the list's name; BannerFile does the loading.
 */
namespace Lanterns.Logic;

/// <summary>What the store advertises.</summary>
public sealed class KZ_ShopBannerDefine : BannerFile<KZ_ShopBannerDefine>
{
    public override string FILENAME => "/Data/KZ_ShopBannerDefine.json";

    protected override string ListName => "Shop";
}
