namespace Lanterns.App;

/// <content>The three tabs.</content>
public sealed partial class KZ_NoticeMainClass
{
    private const int HourBefore = 3600;

    /// <summary>The news in the open tab, with their pictures.</summary>
    private (KZ_Notice Notice, Texture? Picture)[] NoticeList = [];

    private int Group;

    public void GroupButton(int group)
    {
        if (group != Group)
        {
            BuildList(group);
        }
    }

    private static bool IsToday(KZ_Notice notice) =>
        Announced.IsForThisDevice(notice.platform) && notice.weeklyRepeat.IsToday(notice.week);

    /// <summary>Downloads missing pictures, including those of news for the next hour.</summary>
    private IEnumerator FetchPictures()
    {
        var loader = new KZ_ImageLoader();
        KZ_Notice[] missing = [.. KZ_NoticeTable.Instance.noticeMap.Where(static notice =>
            notice.image.Length > 0 && !KZ_ImageLoader.IsHere(notice.image) && IsToday(notice) &&
            Announced.IsOn(notice.startTime, notice.endTime, HourBefore))];
        using (missing.Length > 0 ? KZ_ConnectingMsgClass.Show(this) : null)
        {
            foreach (KZ_Notice notice in missing)
            {
                yield return loader.Load(notice.image);
            }
        }
    }

    private void BuildList(int group)
    {
        Group = group;
        tabs.Choose(group);
        tabs.Node.Active = list.Node.Active = true;
        NoticeList = [.. KZ_NoticeTable.Instance.noticeMap
            .Where(notice => notice.group == group && notice.textValid && IsToday(notice) &&
                Announced.IsOn(notice.startTime, notice.endTime))
            .Select(static notice => (notice, notice.imageValid ? KZ_ImageLoader.Read(notice.image) : null))];
        list.Show(NoticeList, (cell, news) =>
        {
            KZ_NoticeButtonClass row = cell.Get<KZ_NoticeButtonClass>()!;
            row.SetNotic(news.Notice, news.Picture, this);
            cell.Length = row.UIHight;
        });
        Unroll(Math.Max(list.Area.ContentLength * 1000, 200));
    }
}
