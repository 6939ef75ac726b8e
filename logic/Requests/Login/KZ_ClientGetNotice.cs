namespace Lanterns.Logic;

/// <summary>Fetches the notices.</summary>
public sealed class KZ_ClientGetNotice() : KZ_Client("get_notice")
{
    private static readonly JsonFields<KZ_ClientGetNotice> Fields = new(Shared<KZ_ClientGetNotice>())
    {
        { "update", static (client, value) =>
            {
                client.update = value.Int;
                if (client.update != 0)
                {
                    KZ_NoticeTable.Instance.noticeMap.Clear();
                }
            }
        },
        { "notice", static (_, value) => KZ_NoticeTable.Instance.ParseNoticeTable(value) },
    };

    /// <summary>The reply brings the whole list anew.</summary>
    public int update;

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        KZ_NoticeTable table = KZ_NoticeTable.Instance;
        if (update != 0)
        {
            table.loaded = true;
            table.SaveData();
        }
        table.notExist = !result;
    }
}
