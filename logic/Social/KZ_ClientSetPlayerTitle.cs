namespace Lanterns.Logic;

/// <summary>Chooses the title that is shown with the player's name.</summary>
public sealed class KZ_ClientSetPlayerTitle() : KZ_Client("set_player_title")
{
    private static readonly JsonFields<KZ_ClientSetPlayerTitle> Fields = new(Shared<KZ_ClientSetPlayerTitle>())
    {
        { "playerTitle", static (_, value) => Data.playerData.playerTitle = value.Int },
    };

    public void Execute(int id) => SendRequest(body => body.Add("id", id));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
