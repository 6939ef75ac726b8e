/*
 * Supplies only the file's path and the list's name; BannerFile does the loading.
 */
namespace Lanterns.Logic;

/// <summary>What the lantern draws advertise.</summary>
public sealed class KZ_GachaBannerDefine : BannerFile<KZ_GachaBannerDefine>
{
    public override string FILENAME => "/Data/KZ_GachaBannerDefine.json";

    protected override string ListName => "Gacha";
}
