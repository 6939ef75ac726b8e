namespace Lanterns.Logic;

/// <summary>Chooses the character that represents the player.</summary>
public sealed class KZ_ClientChangeLeader() : SimpleClient("change_leader")
{
    public void Execute(int charUID) => SendRequest(body => body.Add("charUID", charUID.ToString()));
}
