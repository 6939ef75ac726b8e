namespace Lanterns.App;

/// <content>The page of an item of news.</content>
public sealed partial class KZ_NoticeMainClass
{
    private const float PictureWide = 860;

    [Child("ScrollableAreaDetail/Content/Detial/Title")] private readonly Text title = null!;
    [Child("ScrollableAreaDetail/Content/Detial/Time")] private readonly Text time = null!;
    [Child("ScrollableAreaDetail/Content/Detial/Image")] private readonly TextureQuad image = null!;
    [Child("ScrollableAreaDetail/Content/Detial/Content")] private readonly Text content = null!;
    [Child("ScrollableAreaDetail/Content/Detial/BannerButton")] private readonly Button bannerButton = null!;

    private KZ_Notice shown = null!;

    public void ShowNoticeDetail(KZ_Notice notice, Texture? texture)
    {
        shown = notice;
        backButton.Active = tabs.Node.Active;
        list.Node.Active = tabs.Node.Active = false;
        detail.Node.Active = true;
        (title.Words, time.Words, content.Words) = (notice.title, ServerTime.Read(notice.startTime).OfNews(isPage: true), notice.content);
        float y = title.Node.Y - title.Extent.Y - 16;
        time.Node.Y = y;
        y -= time.Words.Length > 0 ? 56 : 0;
        float high = -Place(image, texture, y);
        // Banners that lead to other news don't work here, as they could lead back to this page.
        bannerButton.Node.Active = texture != null && notice.Type > (int)KZ_BannerDefine.BANNER_TYPE.NOTICE;
        (bannerButton.Size, bannerButton.Node.Y) = (new(PictureWide, high), y - high / 2);
        content.Node.Y = y - high;
        detail.ContentLength = (high + 40 - y + content.Extent.Y) / 1000;
        detail.Value = 0;
        Unroll(detail.ContentLength * 1000);
    }

    /// <summary>Back to the list.</summary>
    public void BackButtonClick()
    {
        detail.Node.Active = backButton.Active = false;
        list.Node.Active = tabs.Node.Active = true;
        Unroll(list.Area.ContentLength * 1000);
    }

    public void BannerButaton() =>
        KZ_BannerCommandClass.Cmd((KZ_BannerDefine.BANNER_TYPE)shown.Type, shown.value, shown.valueStr);

    /// <summary>Shows a picture as wide as the page, with its upper edge at a height.</summary>
    /// <returns>how far down it reaches, with some room below; 0 without a picture</returns>
    internal static float Place(TextureQuad quad, Texture? texture, float top)
    {
        quad.Texture = texture;
        quad.Node.Y = top;
        if (texture == null)
        {
            return 0;
        }
        quad.Size = new(PictureWide, PictureWide * texture.Height / texture.Width);
        return -quad.Size.Y - 20;
    }

    private IEnumerator ShowAlone(KZ_Notice notice)
    {
        Prepare();
        var loader = new KZ_ImageLoader();
        using (KZ_ConnectingMsgClass.Show(this))
        {
            yield return loader.Load(notice.image);
        }
        ShowNoticeDetail(notice, loader.texture);
        yield return Appear();
    }
}
