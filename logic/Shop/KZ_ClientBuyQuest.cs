namespace Lanterns.Logic;

/// <summary>Opens the way to a quest.</summary>
public sealed class KZ_ClientBuyQuest() : KZ_Client("buy_quest_2")
{
    private static readonly JsonFields<KZ_ClientBuyQuest> Fields = new(Shared<KZ_ClientBuyQuest>())
    {
        { "magicStone", static (_, value) => Data.playerData.magicStone = value.Int },
        { "freeMagicStone", static (_, value) => Data.playerData.freeMagicStone = value.Int },
        { "questTicket", static (_, value) => Data.systemItem.questTicket = value.Int },
    };

    public void Execute(int groupID, bool useTicket) =>
        SendRequest(body => body.Add("groupID", $"{groupID}").Add("useTicket", useTicket ? 1 : 0));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
