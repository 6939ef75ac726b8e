namespace Lanterns.Logic;

/// <summary>Upgrades part of the ship, for money and upgrade material.</summary>
public abstract class AirshipLevelUpClient(string verb) : KZ_Client(verb)
{
    private static readonly JsonFields<AirshipLevelUpClient> Fields = new(Shared<AirshipLevelUpClient>())
    {
        { "newExp", static (client, value) => client.Grow(value.Int) },
    };

    protected override bool NeedsDecoding => true;

    protected abstract void Grow(int exp);

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
