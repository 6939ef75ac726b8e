namespace Lanterns.Logic;

/// <summary>The base of requests that let one character grow and use up others.</summary>
public abstract class GrowthClient(string verb) : KZ_Client(verb)
{
    private static readonly JsonFields<GrowthClient> Fields = new(Shared<GrowthClient>())
    {
        { "serverTS", static (_, value) => Data.UpdateServerTime((uint)value.Long, false) },
        { "newChar", static (client, value) => client.newChar = Data.ParseCharDataJSONObject(value, new()) },
        { "deletedCharUID", static (client, value) => client.Deleted(value) },
        { "charDataTS", static (_, value) => Data.charDataTS = value.Long },
    };

    /// <summary>The character after growing; null if the reply has none.</summary>
    public KZ_CharData? newChar;

    /// <summary>The UIDs of those who were used up.</summary>
    protected List<int> Gone { get; set; } = [];

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        if (!result)
        {
            return;
        }
        if (newChar != null)
        {
            Data.UpdateCharacter(newChar);
        }
        Gone.ForEach(static uid => Data.DeleteCharacter(uid));
    }

    /// <summary>Reads the UIDs of those who were used up.</summary>
    protected virtual void Deleted(Json value) => Gone = [.. value.Numbers];
}
