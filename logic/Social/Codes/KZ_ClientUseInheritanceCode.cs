namespace Lanterns.Logic;

/// <summary>Moves an account to this device, with its number and password.</summary>
public sealed class KZ_ClientUseInheritanceCode() : SimpleClient("use_inheritance_code")
{
    public void Execute(int newUID, int code, int password, string gpgsEmail, string gpgsName) => SendRequest(body => body
        .Add("newUID", newUID)
        .Add("code", code)
        .Add("password", password)
        .Add("gpgsEmail", gpgsEmail)
        .Add("gpgsName", gpgsName));

    protected override void ParseReply(Json reply)
    {
        base.ParseReply(reply);
        if (result)
        {
            KZ_GlobalData.ParseInheritanceObject(reply);
        }
    }
}
