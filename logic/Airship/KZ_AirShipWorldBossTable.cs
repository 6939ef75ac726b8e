namespace Lanterns.Logic;

/// <summary>The great beasts, which all players fight together.</summary>
public sealed class KZ_AirShipWorldBossTable : AirshipTable<KZ_AirShipWorldBossTable, KZ_AirShipWorldBossDefine>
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
