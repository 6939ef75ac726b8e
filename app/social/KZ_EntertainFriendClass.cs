using System.Globalization;

namespace Lanterns.App;

/// <summary>Lets a new player enter who invited them. A part of the player's page.</summary>
public sealed class KZ_EntertainFriendClass : Component
{
    private const int Description = 523, OwnCode = 524, Done = 525, NoCode = 701, InvitationNotice = 11;

    [Child("InputCode")] private readonly TextField InputCode = null!;
    [Child("Des")] private readonly Text des = null!;
    [Child("Des2")] private readonly Text des2 = null!;
    [Child("Banner/ButtonGraphic/Picture")] private readonly TextureQuad banner = null!;
    [Child("Banner/ButtonGraphic/Words")] private readonly Node words = null!;

    public void OKButtonClick()
    {
        if (InputCode.Words.Length == 0)
        {
            KZ_MessageClass.ShowSys(NoCode);
            return;
        }
        InputCode.HasFocus = false;
        StartTask(ClientEntertain());
    }

    public void BannerClick() => KZ_NoticeMainClass.CreateUI()?.Show(InvitationNotice);

    protected override void OnStart()
    {
        des.Words = ST.sys(Description);
        des2.Words = ST.sys(OwnCode);
        InputCode.Words = "";
        if (!Game.Texts.ShowsSamples)
        {
            StartTask(LoadBanner());
        }
    }

    /// <summary>Announced banners have their own words.</summary>
    private IEnumerator LoadBanner()
    {
        banner.Enabled = false;
        string usual = KZ_ProjectSetting.Instance.localization == KZ_Localization.Japanese
            ? "banner-o_friendscode.png" : "banner-o_friendscode-2.png";
        var loader = new KZ_ImageLoader();
        string? announced = KZ_EntertainBannerTable.Instance.BannerList.Find(static banner => Announced.IsOn("", banner.endTime))?.name;
        yield return loader.Load(announced ?? usual);
        banner.Texture = loader.texture;
        banner.Enabled = loader.texture != null;
        words.Active = announced == null || !banner.Enabled;
    }

    private IEnumerator ClientEntertain()
    {
        _ = int.TryParse(InputCode.Words, NumberStyles.None, CultureInfo.InvariantCulture, out int code);
        var ask = new Ask<KZ_ClientUseInviteCode>(request => request.Execute(code))
        {
            Refused = static request => KZ_MessageClass.Show(request.promptMsg),
        };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            KZ_MessageClass.ShowSys(Done);
        }
    }
}
