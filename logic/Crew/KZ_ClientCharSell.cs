namespace Lanterns.Logic;

/// <summary>Sells characters, for money and exchange points.</summary>
public sealed class KZ_ClientCharSell() : KZ_Client("sell_char")
{
    private static readonly JsonFields<KZ_ClientCharSell> Fields = new(Shared<KZ_ClientCharSell>())
    {
        { "deletedCharUID", static (client, value) => client.deletedCharUID = [.. value.Numbers] },
        { "charDataTS", static (_, value) => Data.charDataTS = value.Long },
    };

    /// <summary>The characters that were sold.</summary>
    public List<int> deletedCharUID = [];

    /// <param name="sellCharUID">at most <see cref="KZ_Define.MAX_SELL_CHAR"/> at once; the others stay</param>
    public void Execute(IEnumerable<int> sellCharUID) => SendRequest(body =>
    {
        foreach ((int i, int uid) in sellCharUID.Take(KZ_Define.MAX_SELL_CHAR).Index())
        {
            body.Add($"sellCharUID{i}", uid.ToString());
        }
    });

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        if (result)
        {
            deletedCharUID.ForEach(static uid => Data.DeleteCharacter(uid));
        }
    }
}
