namespace Lanterns.Logic;

/// <summary>The great beasts that all captains fight together.</summary>
public sealed class KZ_AirShipWorldBossTable : AirshipRoll<KZ_AirShipWorldBossTable, KZ_AirShipWorldBossDefine>
{
    public override string NAME => "KZ_AirShipWorldBoss";

    protected override string What => "AirShipWorldBoss";

    protected override string Group => "worldBoss";

    protected override (int ID, KZ_AirShipWorldBossDefine Record) Make(Json json)
    {
        KZ_AirShipWorldBossDefine boss = KZ_AirShipWorldBossDefine.Parse(json);
        return (boss.id, boss);
    }
}
