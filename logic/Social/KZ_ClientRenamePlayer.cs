namespace Lanterns.Logic;

/// <summary>Changes the player's name. The server may correct it.</summary>
public sealed class KZ_ClientRenamePlayer() : KZ_Client("rename_player")
{
    private static readonly JsonFields<KZ_ClientRenamePlayer> Fields = new(Shared<KZ_ClientRenamePlayer>())
    {
        { "name", static (_, value) => Data.playerData.playerName = value.Typed },
    };

    public void Execute(string newName) => SendRequest(body => body.Add("newName", newName));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
