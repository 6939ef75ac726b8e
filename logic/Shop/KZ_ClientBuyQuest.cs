namespace Lanterns.Logic;

/// <summary>Buys entry to a quest.</summary>
public sealed class KZ_ClientBuyQuest() : SimpleClient("buy_quest_2")
{
    public void Execute(int groupID, bool useTicket) =>
        SendRequest(body => body.Add("groupID", $"{groupID}").Add("useTicket", useTicket ? 1 : 0));
}
