/*
 * Sends the stored md5 and fills the shared KZ_WelcomeBackGiftTable from the reply. Fields writes
 * straight into that table, so it is reset before the reading and saved after it, if it counts as
 * loaded.
 */
namespace Lanterns.Logic;

/// <summary>Fetches the rewards for players who come back.</summary>
public sealed class KZ_ClientGetWelcomeBackGiftTable() : KZ_Client("get_welcomeback_gift_table")
{
    private static readonly JsonFields<KZ_ClientGetWelcomeBackGiftTable> Fields = new(Shared<KZ_ClientGetWelcomeBackGiftTable>())
    {
        { "md5", static (_, value) => Table.md5 = value.Text ?? Table.md5 },
        { "welcomeBackGift", static (_, value) =>
            {
                Table.ParseList(value);
                Table.loaded = true;
            }
        },
    };

    private static KZ_WelcomeBackGiftTable Table => KZ_WelcomeBackGiftTable.Instance;

    public void Execute() => SendRequest(static body => body.Add("md5", Table.md5));

    protected override void ParseReply(Json reply)
    {
        // ParseList appends: without this, a new list's first reward would follow the old list's
        // last day.
        Table.Reset();
        Fields.Read(reply, this);
        Table.notExist = !result;
        if (Table.loaded)
        {
            Table.SaveData();
        }
    }
}
