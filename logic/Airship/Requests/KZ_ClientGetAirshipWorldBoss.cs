namespace Lanterns.Logic;

/// <summary>Fetches the great beasts that can be attacked now.</summary>
public sealed class KZ_ClientGetAirshipWorldBoss() : KZ_Client("get_airship_world_boss")
{
    private static readonly JsonFields<KZ_ClientGetAirshipWorldBoss> Fields = new(Shared<KZ_ClientGetAirshipWorldBoss>())
    {
        { "worldBoss", static (_, value) => IfArray(value, static bosses => Data.airShipBossList = [.. bosses.Items.Select(Read)]) },
    };

    protected override bool NeedsDecoding => true;

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);

    private static KZ_AirShipWorldBossData Read(Json json)
    {
        var boss = new KZ_AirShipWorldBossData();
        boss.ParseJSONObject(json);
        return boss;
    }
}
