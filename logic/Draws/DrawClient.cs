namespace Lanterns.Logic;

/// <summary>The base of the requests that draw characters.</summary>
public abstract class DrawClient(string verb) : KZ_Client(verb)
{
    /// <summary>The drawn characters, in the order in which they are shown.</summary>
    public List<KZ_CharData> newCharList { get; } = [];

    protected static IEnumerable<(string Name, Action<T, Json> Set)> Drawn<T>()
        where T : DrawClient =>
    [
        .. Shared<T>(),
        ("newCharacter", static (client, value) =>
            client.newCharList.AddRange(value.Objects.Select(static one => Data.ParseCharDataJSONObject(one, new())))),
        ("charDataTS", static (_, value) => Data.charDataTS = value.Long),
    ];

    /// <summary>Adds the drawn characters to the player's.</summary>
    protected void StoreCharacters() => newCharList.ForEach(static one => Data.StoreNewCharacter(one));
}
