namespace Lanterns.Logic;

/// <summary>A request whose reply only says whether it succeeded, and what the player has now.</summary>
public abstract class SimpleClient(string verb) : KZ_Client(verb)
{
    private static readonly JsonFields<SimpleClient> Fields = new(Shared<SimpleClient>());

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
