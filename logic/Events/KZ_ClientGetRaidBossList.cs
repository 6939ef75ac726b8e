namespace Lanterns.Logic;

/// <summary>Fetches the bosses that the player can fight, and the player's points in the hunt.</summary>
public sealed class KZ_ClientGetRaidBossList() : KZ_Client("get_raid_boss_list")
{
    private static readonly JsonFields<KZ_ClientGetRaidBossList> Fields = new(Shared<KZ_ClientGetRaidBossList>())
    {
        { "bossPoint", static (_, value) => Data.raidBossPoint = value.Int },
        { "killCount", static (_, value) => Data.raidKillCount = value.Int },
        { "level", static (_, value) => Data.raidLevel = value.Int },
    };

    public void Execute() => SendRequest(static body => body.Add("eventID", Data.raidEventID));

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        KZ_RaidBossInfoTable.Instance.Reset();
        KZ_RaidBossInfoTable.Instance.ParseList(reply);
    }
}
