/*
 * Holds the notices in the order in which they were read, and keeps them in a file.
 * ParseNoticeTable serves both the server's reply and the file; it only appends and doesn't
 * compare ids, so whoever wants a fresh list has to empty it first.
 */
namespace Lanterns.Logic;

/// <summary>The news that the notice board shows.</summary>
public sealed class KZ_NoticeTable : CachedTable<KZ_NoticeTable>
{
    public List<KZ_Notice> noticeMap = [];

    public override string FILENAME => "/Data/KZ_NoticeTable.json";

    public override void Reset()
    {
        base.Reset();
        md5 = "";
        noticeMap.Clear();
    }

    /// <summary>Adds the notices of a list.</summary>
    public void ParseNoticeTable(Json list) =>
        noticeMap.AddRange(list.Objects.Select(KZ_Notice.Parse));

    protected override void ReadFile(string text, Json json)
    {
        // Calculated from the file's whole text, because Write stores no md5 in it.
        md5 = KZ_Define.CalculateMD5(text);
        ParseNoticeTable(json["notice"]);
    }

    protected override void Write(JsonWriter file) => file.Array("notice", noticeMap, static (list, notice) => list.Item(item => item
        .Add("id", notice.ID)
        .Add("title", notice.title)
        .Add("summary", notice.summary)
        .Add("image", notice.image)
        .Add("content", notice.content)
        .Add("startTime", notice.startTime)
        .Add("endTime", notice.endTime)));
}
