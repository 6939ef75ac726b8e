namespace Lanterns.Logic;

/// <summary>A request whose reply contains rewards from a voyage or a great beast.</summary>
public abstract class AirshipSpoilsClient(string verb) : KZ_Client(verb)
{
    /// <summary>The new characters.</summary>
    public List<KZ_CharData> charList { get; } = [];

    protected override bool NeedsDecoding => true;

    protected static IEnumerable<(string Name, Action<T, Json> Set)> Spoils<T>()
        where T : AirshipSpoilsClient =>
    [
        .. Shared<T>(),
        .. Gains<T>().Where(static field => field.Name != "newCharacter"),
        ("friendPointAdd", static (_, value) => Data.friendPointAdd = value.Int),
        ("newCharacter", static (client, value) =>
            client.charList.AddRange(value.Objects.Select(static one => Data.ParseCharDataJSONObject(one, new())))),
    ];

    protected override void ParseReply(Json reply)
    {
        charList.Clear();
        ReadFields(reply);
        if (result)
        {
            charList.ForEach(static character => Data.StoreNewCharacter(character));
        }
    }

    protected abstract void ReadFields(Json reply);
}
