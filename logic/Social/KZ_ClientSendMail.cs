namespace Lanterns.Logic;

/// <summary>Sends a letter.</summary>
public sealed class KZ_ClientSendMail() : SimpleClient("send_mail")
{
    public void Execute(int targetUID, string subject, string content) => SendRequest(body =>
        body.Add("targetUID", targetUID.ToString()).Add("subject", subject).Add("content", content));
}
