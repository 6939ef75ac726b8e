namespace Lanterns.Logic;

/// <summary>A request by which one character grows and others are used up.</summary>
public abstract class GrowthClient(string verb) : KZ_Client(verb)
{
    private static readonly JsonFields<GrowthClient> Fields = new(Shared<GrowthClient>())
    {
        { "serverTS", static (_, value) => Data.UpdateServerTime((uint)value.Long, false) },
        { "newChar", static (client, value) => client.newChar = Data.ParseCharDataJSONObject(value, new()) },
        { "deletedCharUID", static (client, value) => client.Deleted(value) },
        { "charDataTS", static (_, value) => Data.charDataTS = value.Long },
    };

    /// <summary>Who has grown; null when the reply doesn't tell.</summary>
    public KZ_CharData? newChar;

    /// <summary>Those who have gone.</summary>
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

    /// <summary>Reads whom the reply names as gone.</summary>
    protected virtual void Deleted(Json value) => Gone = [.. value.Numbers];
}
