namespace Lanterns.Logic;

/// <summary>Gives the player another name. The server may write it a little differently.</summary>
public sealed class KZ_ClientRenamePlayer() : KZ_Client("rename_player")
{
    private static readonly JsonFields<KZ_ClientRenamePlayer> Fields = new(Shared<KZ_ClientRenamePlayer>())
    {
        { "name", static (_, value) => Data.playerData.playerName = value.Typed },
    };

    public void Execute(string newName) => SendRequest(body => body.Add("newName", newName));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
