namespace Lanterns.App;

/// <content>The three tabs.</content>
public sealed partial class KZ_NoticeMainClass
{
    private const int HourBefore = 3600;
    private const float Gap = 14;

    [Child("ScrollableArea/Content/Dummy")] private readonly KZ_NoticeButtonClass cell = null!;
    [Child("ScrollableArea/Empty")] private readonly Node empty = null!;
    [Child("Button/GroupButton{0:00}")] private readonly Button[] groups = null!;

    private readonly List<Node> NoticeList = [];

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

    /// <summary>Also those of news that comes within the hour.</summary>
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
        NoticeList.ForEach(static row => row.Destroy());
        NoticeList.Clear();
        empty.Active = false;
        tabs.Active = list.Node.Active = true;
        for (int i = 0; i < groups.Length; i++)
        {
            groups[i].Graphic!.Get<Sprite>()!.Picture =
                Game.Assets.Sprites(Layouts.Kit)![i == group ? "tab-open" : "tab-closed"];
            groups[i].Node.Find("ButtonGraphic/Dash")!.Active = i == group;
        }
        float end = 0;
        foreach (KZ_Notice notice in KZ_NoticeTable.Instance.noticeMap)
        {
            bool isOn = IsToday(notice) && Announced.IsOn(notice.startTime, notice.endTime);
            if (notice.group != group || !notice.textValid || !isOn)
            {
                continue;
            }
            KZ_NoticeButtonClass row = Row();
            row.SetNotic(notice, notice.imageValid ? KZ_ImageLoader.Read(notice.image) : null, this);
            row.Node.Y = -end / 1000;
            end += row.UIHight + Gap;
        }
        empty.Active = end == 0;
        Unroll(Math.Max(end, 200));
        list.ContentLength = end / 1000;
        list.Value = 0;
    }

    private KZ_NoticeButtonClass Row()
    {
        Node copy = cell.Node.Copy();
        copy.Active = true;
        list.Content.Add(copy);
        NoticeList.Add(copy);
        return copy.Get<KZ_NoticeButtonClass>()!;
    }
}
