namespace Lanterns.Logic;

/// <summary>Attacks a great beast once. The server calculates the damage.</summary>
public sealed class KZ_ClientAirshipAttackWorldBoss() : AirshipSpoilsClient("attack_airship_world_boss")
{
    private static readonly JsonFields<KZ_ClientAirshipAttackWorldBoss> Fields = new(Spoils<KZ_ClientAirshipAttackWorldBoss>())
    {
        { "hp", static (client, value) => Data.airShipBossList.Find(boss => boss.eventID == client.EventID)?.hp = value.Long },
        { "damage", static (client, value) => client.Damage = value.Long },
        { "stamina", static (_, value) => Data.playerData.stamina = value.Int },
    };

    public int EventID { get; private set; }

    public long Damage { get; private set; }

    public void Execute(int eventID)
    {
        EventID = eventID;
        SendRequest(body => body.Add("eventID", eventID));
    }

    protected override void ReadFields(Json reply) => Fields.Read(reply, this);
}
