namespace Lanterns.Logic;

/// <summary>Tells the server that the player has shown a character's picture to friends elsewhere.</summary>
public sealed class KZ_ClientFbShareChar() : SimpleClient("fb_share_char")
{
    public void Execute(int charUID, int charID) => SendRequest(body => body
        .Add("charUID", charUID.ToString())
        .Add("charID", charID.ToString()));
}
