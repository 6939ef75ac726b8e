/*
 * Asks the server for the heart points and replaces the shared list in Data with what the reply
 * brings.
 */
namespace Lanterns.Logic;

/// <summary>Fetches the heart points of all sync groups.</summary>
public sealed class KZ_ClientGetHeartValue() : KZ_Client("get_heart_value")
{
    private static readonly JsonFields<KZ_ClientGetHeartValue> Fields = new(Shared<KZ_ClientGetHeartValue>())
    {
        { "heartList", static (_, value) => Data.ParseHeartList(value) },
    };

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply)
    {
        // Emptied before reading, so that groups missing from the reply don't keep their old
        // points.
        Data.charHeartList.Clear();
        Fields.Read(reply, this);
    }
}
