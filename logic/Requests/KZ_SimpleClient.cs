namespace Lanterns.Logic;

/// <summary>A request whose reply only says whether it succeeded, and what the player has now.</summary>
public abstract class KZ_SimpleClient(string verb) : KZ_Client(verb)
{
    private static readonly JsonFields<KZ_SimpleClient> Fields = new(Shared<KZ_SimpleClient>());

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
