/*
 * Sends a request without arguments and stores the questID of the reply in Data.liveQuestID, where
 * it replaces the one from an earlier call.
 */
namespace Lanterns.Logic;

/// <summary>Asks which quest is fought at a festival.</summary>
public sealed class KZ_ClientLiveGetQuestID() : KZ_Client("live_get_quest_id")
{
    private static readonly JsonFields<KZ_ClientLiveGetQuestID> Fields = new(Shared<KZ_ClientLiveGetQuestID>())
    {
        { "questID", static (_, value) => Data.liveQuestID = value.Int },
    };

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
