namespace Lanterns.Logic;

/// <summary>Fetches the player's titles. These always include 0, for none.</summary>
public sealed class KZ_ClientGetPlayerAllTitle() : KZ_Client("get_player_all_title")
{
    private static readonly JsonFields<KZ_ClientGetPlayerAllTitle> Fields = new(Shared<KZ_ClientGetPlayerAllTitle>())
    {
        { "playerTitle", static (_, value) => Data.playerGainTitle = [0, .. value.Ints()] },
    };

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        if (Data.playerGainTitle.Count == 0)
        {
            Data.playerGainTitle.Add(0);
        }
    }
}
