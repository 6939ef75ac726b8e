namespace Lanterns.Logic;

/// <summary>Lights lanterns: the reply tells who was in them.</summary>
public abstract class DrawClient(string verb) : KZ_Client(verb)
{
    /// <summary>In the order in which they come.</summary>
    public List<KZ_CharData> newCharList { get; } = [];

    protected static IEnumerable<(string Name, Action<T, Json> Set)> Drawn<T>()
        where T : DrawClient =>
    [
        .. Shared<T>(),
        ("newCharacter", static (client, value) =>
            client.newCharList.AddRange(value.Objects.Select(static one => Data.ParseCharDataJSONObject(one, new())))),
        ("charDataTS", static (_, value) => Data.charDataTS = value.Long),
    ];

    /// <summary>They belong to the crew from now on.</summary>
    protected void Board() => newCharList.ForEach(static one => Data.StoreNewCharacter(one));
}
