namespace Lanterns.Logic;

/// <summary>Fetches this month's login rewards.</summary>
public sealed class KZ_ClientGetLoginGiftTable() : KZ_Client("get_login_gift_table")
{
    private static readonly JsonFields<KZ_ClientGetLoginGiftTable> Fields = new(Shared<KZ_ClientGetLoginGiftTable>())
    {
        { "md5", static (_, value) => Table.md5 = value.Text ?? Table.md5 },
        { "loginGift", static (_, value) =>
            {
                foreach (Json month in value.Objects)
                {
                    Table.ParseLoginGiftJSONObject(month, Table.loginGift);
                }
                Table.loaded = true;
            }
        },
    };

    private static KZ_LoginGiftTable Table => KZ_LoginGiftTable.Instance;

    public void Execute() => SendRequest(static body => body
        .Add("year", Data.curYear)
        .Add("month", Data.curMonth)
        .Add("md5", Table.md5));

    protected override void ParseReply(Json reply)
    {
        int month = Table.loginGift.month;
        Fields.Read(reply, this);
        if (Table.loginGift.month != month)
        {
            // A new month starts over: its first day is shown even to players who saw only the last month's first day.
            Data.monthLoginCount = 0;
        }
        Table.notExist = !result;
        if (Table.loaded)
        {
            Table.SaveData();
        }
    }
}
