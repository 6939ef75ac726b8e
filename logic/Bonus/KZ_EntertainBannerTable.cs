namespace Lanterns.Logic;

/// <summary>What is shown beside invitations. The server lists it in a file that nobody refreshes, and in fewer words.</summary>
public sealed class KZ_EntertainBannerTable : BannerFile<KZ_EntertainBannerTable>
{
    public override string FILENAME => "/Data/KZ_EntertainBannerDefine.json";

    protected override string ListName => "Banner";

    /// <summary>Without a file it is ready too: there is nothing to show.</summary>
    public override void LoadData()
    {
        base.LoadData();
        loaded = true;
    }

    protected override KZ_BannerDefine ParseBanner(Json banner) => KZ_BannerDefine.ParseShort(banner);
}
