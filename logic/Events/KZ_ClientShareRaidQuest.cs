namespace Lanterns.Logic;

/// <summary>Invites other players to fight a boss.</summary>
public sealed class KZ_ClientShareRaidQuest() : SimpleClient("share_raid_quest")
{
    public void Execute(int raidUID, IEnumerable<int> playerUIDList) =>
        SendRequest(body => body.Add("raidUID", raidUID).Array("playerUIDList", playerUIDList.Where(static uid => uid > 0)));
}
