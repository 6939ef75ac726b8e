namespace Lanterns.Logic;

/// <summary>A request with a code whose reply may bring another account to this device.</summary>
public abstract class KZ_TakeOverClient(string verb) : KZ_Client(verb)
{
    private static readonly JsonFields<KZ_TakeOverClient> Fields = new(Shared<KZ_TakeOverClient>())
    {
        { "backendInheritance", static (client, value) => client.takeOver = value },
    };

    private Json takeOver;

    /// <summary>The code stands for an account.</summary>
    public bool isBackendInheritance => takeOver.IsObject;

    /// <summary>That account is on this device now.</summary>
    public bool isBackendInheritanceProcessed => takeOver["processed"].ExactFlag;

    /// <summary>The ID of that account.</summary>
    public int inheritanceUID => takeOver["inheritanceUID"].Int;

    /// <param name="process">0 only asks what the code stands for, 1 takes the account over</param>
    public void Execute(string code, int process) => SendRequest(body => body.Add("code", code).Add("process", process));

    protected override void ParseReply(Json reply)
    {
        takeOver = default;
        Fields.Read(reply, this);
        // Only what the server has agreed to may replace the account on the device.
        if (result && isBackendInheritanceProcessed)
        {
            KZ_GlobalData.ParseInheritanceObject(takeOver);
        }
    }
}
