namespace Lanterns.Logic;

/// <summary>Buys more room of some kind for magic stones. The server knows the price.</summary>
/// <param name="limit">the reply's member with the new limit</param>
/// <param name="set">stores it</param>
public abstract class CapacityClient(string verb, string limit, Action<int> set) : KZ_Client(verb)
{
    private static readonly JsonFields<CapacityClient> Fields = new(Shared<CapacityClient>());

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        foreach (Json value in reply.AllOf(limit))
        {
            set(value.Int);
        }
    }
}
