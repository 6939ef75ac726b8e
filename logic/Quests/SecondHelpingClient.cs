/*
 * Sends a request without fields of its own, then collects the characters in the reply in Food and
 * stores them in the player's data.
 */
namespace Lanterns.Logic;

/// <summary>Asks for free food, which the server gives to players who lose again and again.</summary>
public sealed class SecondHelpingClient() : KZ_Client("take_second_helping")
{
    private static readonly JsonFields<SecondHelpingClient> Fields = new(Shared<SecondHelpingClient>())
    {
        { "newCharacter", static (client, value) => client.Food.AddRange(
            value.Objects.Select(static item => Data.ParseCharDataJSONObject(item, new()))) },
        { "charDataTS", static (_, value) => Data.charDataTS = value.Long },
    };

    public List<KZ_CharData> Food { get; } = [];

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply)
    {
        // Without this, reading a reply again would store the earlier characters twice.
        Food.Clear();
        Fields.Read(reply, this);
        // Runs after the whole reply is read, so an exception during reading stores none.
        Food.ForEach(static one => Data.StoreNewCharacter(one));
    }
}
