namespace Lanterns.Logic;

/// <summary>Names the character that stands for the player.</summary>
public sealed class KZ_ClientChangeLeader() : KZ_SimpleClient("change_leader")
{
    public void Execute(int charUID) => SendRequest(body => body.Add("charUID", charUID.ToString()));

    protected override void ParseReply(Json reply)
    {
        base.ParseReply(reply);
        Data.isDirty = true;
    }
}
