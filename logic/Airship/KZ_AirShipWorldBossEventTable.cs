namespace Lanterns.Logic;

/// <summary>When the great beasts appear. Only for information: the server decides.</summary>
public sealed class KZ_AirShipWorldBossEventTable
    : AirshipTable<KZ_AirShipWorldBossEventTable, KZ_AirShipWorldBossEventDefine>
{
    public override string NAME => "KZ_AirShipWorldBossEvent";

    protected override string What => "AirShipWorldBoss";

    protected override string Group => "worldBoss";

    protected override (int ID, KZ_AirShipWorldBossEventDefine Record) Make(Json json)
    {
        KZ_AirShipWorldBossEventDefine found = KZ_AirShipWorldBossEventDefine.Parse(json);
        return (found.eventID, found);
    }
}
