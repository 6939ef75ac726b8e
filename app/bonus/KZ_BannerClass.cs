namespace Lanterns.App;

/// <summary>Today's banners, as pictures to page through. A tap opens what the banner is about.</summary>
public sealed class KZ_BannerClass : Window<KZ_BannerClass>, IWindow
{
    private const float PictureWide = 900, Outside = -500;
    private const int HourBefore = 3600;

    [Child] private readonly UIFadeInOut BannerFadeInOut = null!;
    [Child("ScrollAreaPage")] private readonly ScrollAreaPage BannerScrollArea = null!;
    [Child("Dummy")] private readonly Node BannerDummy = null!;

    /// <summary>The banners of the pages. The table may change while they are shown.</summary>
    private KZ_BannerDefine[] banners = [];

    public static string Layout => "BannerLayer";

    public static string Anchor => "Anchor (LowerCenter)";

    public void Show()
    {
        Node.Active = true;
        BannerScrollArea.Node.Active = false;
        banners = [.. KZ_BannerTable.Instance.BannerList];
        StartTask(LoadBanner());
    }

    public void Hide() => BannerFadeInOut.MoveEffectV(0, Outside, 5000, false);

    public void BannerClick()
    {
        KZ_BannerDefine banner = banners[BannerScrollArea.GetCurPageID()];
        KZ_BannerCommandClass.Cmd(banner.Type, banner.value, banner.valueStr);
    }

    private static bool IsNear(KZ_BannerDefine banner) => banner.imageValid && Announced.IsForThisDevice(banner.platform) &&
        Announced.IsOn(banner.startTime, banner.endTime, HourBefore);

    /// <summary>Downloads missing pictures, including those for the next hour, then shows the current ones.</summary>
    private IEnumerator LoadBanner()
    {
        Node.Y = Outside;
        BannerScrollArea.ClearObject();
        BannerScrollArea.ButtonCallBack = BannerClick;
        var loader = new KZ_ImageLoader();
        for (int i = 0; i < banners.Length; i++)
        {
            KZ_BannerDefine banner = banners[i];
            if (!IsNear(banner))
            {
                continue;
            }
            yield return loader.Load(banner.name);
            bool isOn = banner.weeklyRepeat.IsToday(banner.week) && Announced.IsOn(banner.startTime, banner.endTime);
            if (isOn && loader.texture is { } texture)
            {
                BannerScrollArea.SetObject(i, Page(banner, texture));
            }
        }
        BannerScrollArea.ValiLoop();
        BannerScrollArea.Node.Active = BannerScrollArea.GetObjectSize() > 0;
        BannerFadeInOut.MoveEffectV(Outside, 0, UIFadeInOut.DefSpeed, true);
    }

    private Node Page(KZ_BannerDefine banner, Texture texture)
    {
        Node page = BannerDummy.Copy();
        (page.Name, page.Active) = (banner.name, true);
        TextureQuad picture = page.Find<TextureQuad>("Texture")!;
        (picture.Texture, picture.Size) = (texture, new(PictureWide, PictureWide * texture.Height / texture.Width));
        Node time = page.Find("Time")!;
        (time.Active, time.Y) = (banner.displayTime, 15 - picture.Size.Y / 2);
        time.Find<Text>("Text")!.Words = ServerTime.Read(banner.endTime).OfNews();
        return page;
    }
}
