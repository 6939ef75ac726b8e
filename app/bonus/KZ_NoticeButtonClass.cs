namespace Lanterns.App;

/// <summary>An item of news in the list, with picture, title and summary. Its height depends on them.</summary>
public sealed class KZ_NoticeButtonClass : Component
{
    private const float Margin = 30;

    [Child("ButtonGraphic")] private readonly Sprite back = null!;
    [Child("ButtonGraphic/Image")] private readonly TextureQuad image = null!;
    [Child("ButtonGraphic/Title")] private readonly Text title = null!;
    [Child("ButtonGraphic/Summary")] private readonly Text summary = null!;
    [Child("ButtonGraphic/Time")] private readonly Text time = null!;
    [Child("ButtonGraphic/New")] private readonly Node isNew = null!;

    private KZ_Notice Notice = null!;
    private KZ_NoticeMainClass board = null!;

    public float UIHight { get; private set; }

    public void SetNotic(KZ_Notice notice, Texture? texture, KZ_NoticeMainClass mainObject)
    {
        (Notice, board) = (notice, mainObject);
        isNew.Active = notice.IsNew;
        (title.Words, summary.Words, time.Words) = (notice.title, notice.summary, ServerTime.Read(notice.startTime).OfNews());
        float y = -Margin + KZ_NoticeMainClass.Place(image, texture, -Margin);
        y = Below(title, y);
        y = Below(summary, y);
        time.Node.Y = y;
        UIHight = (time.Words.Length > 0 ? time.Extent.Y : 0) + Margin - y;
        back.Size = back.Size with { Y = UIHight };
        Button button = Get<Button>()!;
        (button.Size, button.Center) = (back.Size, new(0, -UIHight / 2));
    }

    public void NoticeButtonClick() => board.ShowNoticeDetail(Notice, image.Texture);

    private static float Below(Text text, float y)
    {
        text.Node.Y = y;
        return y - text.Extent.Y - 12;
    }
}
