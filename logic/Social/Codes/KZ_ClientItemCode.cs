namespace Lanterns.Logic;

/// <summary>Redeems a gift code.</summary>
public sealed class KZ_ClientItemCode() : GivingClient("use_gift_code")
{
    /// <summary>The game has to return to the title screen.</summary>
    public bool isBackToTitle;

    public void Execute(string code, int process) => SendRequest(body => body.Add("code", code).Add("process", process));

    protected override void ParseReply(Json reply)
    {
        base.ParseReply(reply);
        isBackToTitle = result && SupportKeys.Apply(reply);
    }
}
