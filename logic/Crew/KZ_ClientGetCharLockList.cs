namespace Lanterns.Logic;

/// <summary>Fetches which characters are locked.</summary>
public sealed class KZ_ClientGetCharLockList() : KZ_Client("get_char_lock_list")
{
    private static readonly JsonFields<KZ_ClientGetCharLockList> Fields = new(Shared<KZ_ClientGetCharLockList>())
    {
        { "lockList", static (_, value) => IfArray(value, static list => Data.charLockData = [.. list.Numbers]) },
    };

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
