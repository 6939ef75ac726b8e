namespace Lanterns.Logic;

/// <summary>Starts a voyage. The reply says what is at its stations.</summary>
public sealed class KZ_ClientEnterAirshipQuest() : KZ_Client("enter_airship_quest")
{
    private static readonly JsonFields<KZ_ClientEnterAirshipQuest> Fields = new(Shared<KZ_ClientEnterAirshipQuest>())
    {
        { "newStamina", static (_, value) => Data.playerData.stamina = value.Int },
        { "quest", static (_, value) => IfObject(value, Data.airshipData.ParseQuestJsonReply) },
    };

    public int QuestID { get; private set; }

    protected override bool NeedsDecoding => true;

    public void Execute(int questID)
    {
        QuestID = questID;
        SendRequest(body => body.Add("questID", questID));
    }

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
