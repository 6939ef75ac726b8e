namespace Lanterns.Logic;

/// <summary>Requests a number which, together with a password, moves this account to another device.</summary>
public sealed class KZ_ClientCreateInheritanceCode() : KZ_Client("create_inheritance_code")
{
    private static readonly JsonFields<KZ_ClientCreateInheritanceCode> Fields = new(Shared<KZ_ClientCreateInheritanceCode>())
    {
        { "code", static (client, value) => client.code = value.Int },
        { "timestamp", static (client, value) => client.timestamp = value.Long },
    };

    public int code;
    public long timestamp;

    /// <summary>Eight random digits, from a secure source.</summary>
    public static int NewPassword() => System.Security.Cryptography.RandomNumberGenerator.GetInt32(10_000_000, 99_999_999);

    public void Execute(int password, string gpgsEmail, string gpgsName) => SendRequest(body => body
        .Add("password", password)
        .Add("gpgsEmail", gpgsEmail)
        .Add("gpgsName", gpgsName));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
