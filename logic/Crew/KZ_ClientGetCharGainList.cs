namespace Lanterns.Logic;

/// <summary>Fetches which characters the player has ever had.</summary>
public sealed class KZ_ClientGetCharGainList() : KZ_Client("get_char_gain_list")
{
    private static readonly JsonFields<KZ_ClientGetCharGainList> Fields = new(Shared<KZ_ClientGetCharGainList>())
    {
        { "charGain2", static (_, value) => IfArray(value, Data.ReadGained) },
    };

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
