/*
 * Asks the server for notices and puts the reply into the shared KZ_NoticeTable. Fields only
 * stores update and the raw list; ParseReply applies them afterwards, since it has to know update
 * first. If update isn't 0, the list is replaced and saved; if it is 0, the notices are added
 * without saving.
 */
namespace Lanterns.Logic;

/// <summary>Fetches the notices.</summary>
public sealed class KZ_ClientGetNotice() : KZ_Client("get_notice")
{
    private static readonly JsonFields<KZ_ClientGetNotice> Fields = new(Shared<KZ_ClientGetNotice>())
    {
        { "update", static (client, value) => client.update = value.Int },
        { "notice", static (client, value) => client.notices = value },
    };

    private Json notices;

    /// <summary>Not 0 if the reply replaces the whole list.</summary>
    public int update;

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        KZ_NoticeTable table = KZ_NoticeTable.Instance;
        if (update != 0)
        {
            // Has to come before the parsing, which only appends.
            table.noticeMap.Clear();
        }
        table.ParseNoticeTable(notices);
        if (update != 0)
        {
            table.loaded = true;
            table.SaveData();
        }
        table.notExist = !result;
    }
}
