namespace Lanterns.Logic;

/// <summary>Tells the server who is in the player's parties. What the player changes meanwhile is sent next time.</summary>
public sealed class KZ_ClientSetParty() : SimpleClient("set_party")
{
    private int changes;

    public void Execute()
    {
        changes = Data.partyChanges;
        int count = Data.partyTeamLimitEnabled ? Data.playerData.partyTeamLimit : KZ_Define.MAX_PARTY;
        SendRequest(body => body.Array("partyList", Data.partyData.Take(count), static (list, party) => list.Item(item => item
            .Add("charLeader", party.charLeader)
            .Add("friendSlot", party.friendSlot)
            .Array("charUID", party.charUID))));
    }

    /// <summary>What the server refuses isn't asked for at each login: its own list holds then.</summary>
    protected override void ParseReply(Json reply)
    {
        base.ParseReply(reply);
        Data.partyChanges -= Math.Min(changes, Data.partyChanges);
    }
}
