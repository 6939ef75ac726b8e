namespace Lanterns.Logic;

/// <summary>Tells the server who is in the player's parties.</summary>
public sealed class KZ_ClientSetParty() : KZ_SimpleClient("set_party")
{
    public void Execute()
    {
        int count = Data.partyTeamLimitEnabled ? Data.playerData.partyTeamLimit : KZ_Define.MAX_PARTY;
        SendRequest(body => body.Array("partyList", Data.partyData.Take(count), static (list, party) => list.Item(item => item
            .Add("charLeader", party.charLeader)
            .Add("friendSlot", party.friendSlot)
            .Array("charUID", party.charUID))));
    }
}
