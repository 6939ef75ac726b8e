namespace Lanterns.Logic;

/// <summary>Requests a code that moves this account to another device.</summary>
public sealed class KZ_ClientNewBindingCode() : KZ_Client("new_binding_code")
{
    private static readonly JsonFields<KZ_ClientNewBindingCode> Fields = new(Shared<KZ_ClientNewBindingCode>())
    {
        { "code", static (_, value) => Data.bindingCode = value.Word },
        { "timestamp", static (_, value) => Data.bindingTime = value.Long },
        { "expiryTime", static (_, value) => Data.bindingExpiryTime = value.Long },
    };

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
