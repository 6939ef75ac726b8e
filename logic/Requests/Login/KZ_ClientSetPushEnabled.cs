namespace Lanterns.Logic;

/// <summary>Switches the server's notifications on or off.</summary>
public sealed class KZ_ClientSetPushEnabled() : KZ_Client("set_push_enabled")
{
    private static readonly JsonFields<KZ_ClientSetPushEnabled> Fields = new(Shared<KZ_ClientSetPushEnabled>())
    {
        { "pushNotificationEnabled", static (_, value) => Data.pushNotificationEnabled = value.Flag },
    };

    public void Execute(bool isEnabled) => SendRequest(body => body.Add("isEnabled", isEnabled ? 1 : 0));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
