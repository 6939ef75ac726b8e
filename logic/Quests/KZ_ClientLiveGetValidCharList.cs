/*
 * Sends a request without arguments and replaces Data.validCharList with the numbers in charList,
 * so characters from an earlier reply don't remain on it.
 */
namespace Lanterns.Logic;

/// <summary>Asks who may fight at a festival.</summary>
public sealed class KZ_ClientLiveGetValidCharList() : KZ_Client("live_get_valid_char_list")
{
    private static readonly JsonFields<KZ_ClientLiveGetValidCharList> Fields = new(Shared<KZ_ClientLiveGetValidCharList>())
    {
        { "charList", static (_, value) => Data.validCharList = [.. value.Numbers] },
    };

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
