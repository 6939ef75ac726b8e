namespace Lanterns.Logic;

/// <summary>A new player's first draw, for magic stones.</summary>
public sealed class KZ_ClientFirstGacha() : DrawClient("first_gacha")
{
    private static readonly JsonFields<KZ_ClientFirstGacha> Fields = new(Drawn<KZ_ClientFirstGacha>())
    {
        { "newMagicStone", static (client, value) => client.newMagicStone = value.Int },
    };

    public int newMagicStone;

    public void Execute(int count) => SendRequest(body => body.Add("count", count.ToString()));

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        if (result)
        {
            Data.playerData.magicStone = newMagicStone;
            StoreCharacters();
        }
    }
}
