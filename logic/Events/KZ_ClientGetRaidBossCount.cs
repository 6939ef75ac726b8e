namespace Lanterns.Logic;

/// <summary>Asks how many raid bosses wait for the player.</summary>
public sealed class KZ_ClientGetRaidBossCount() : KZ_Client("get_raid_boss_count")
{
    private static readonly JsonFields<KZ_ClientGetRaidBossCount> Fields = new(Shared<KZ_ClientGetRaidBossCount>())
    {
        { "raidBossCount", static (client, value) => client.raidBossCount = value.Int },
    };

    public int raidBossCount;

    public void Execute() => SendRequest(static body => body.Add("eventID", Data.raidEventID));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
