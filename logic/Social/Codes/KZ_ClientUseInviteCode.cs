namespace Lanterns.Logic;

/// <summary>Tells the server who invited the player.</summary>
public sealed class KZ_ClientUseInviteCode() : SimpleClient("use_invite_code")
{
    public void Execute(int code) => SendRequest(body => body.Add("code", code));
}
