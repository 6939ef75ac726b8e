namespace Lanterns.Logic;

/// <summary>A request with a code, whose reply may move another account to this device.</summary>
public abstract class TakeOverClient(string verb) : KZ_Client(verb)
{
    private static readonly JsonFields<TakeOverClient> Fields = new(Shared<TakeOverClient>())
    {
        { "backendInheritance", static (client, value) => client.takeOver = value },
    };

    private Json takeOver;

    /// <summary>The code belongs to an account.</summary>
    public bool isBackendInheritance => takeOver.IsObject;

    /// <summary>That account is on this device now.</summary>
    public bool isBackendInheritanceProcessed => takeOver["processed"].ExactFlag;

    /// <summary>The ID of that account.</summary>
    public int inheritanceUID => takeOver["inheritanceUID"].Int;

    /// <param name="process">0 asks what the code would do, 1 moves the account</param>
    public void Execute(string code, int process) => SendRequest(body => body.Add("code", code).Add("process", process));

    protected override void ParseReply(Json reply)
    {
        takeOver = default;
        Fields.Read(reply, this);
        // Only replace the account on the device if the server has agreed.
        if (result && isBackendInheritanceProcessed)
        {
            KZ_GlobalData.ParseInheritanceObject(takeOver);
        }
    }
}
