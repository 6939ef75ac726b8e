namespace Lanterns.Logic;

/// <summary>Names the character that stands for the player.</summary>
public sealed class KZ_ClientChangeLeader() : KZ_SimpleClient("change_leader")
{
    public void Execute(int charUID) => SendRequest(body => body.Add("charUID", charUID.ToString()));
}
