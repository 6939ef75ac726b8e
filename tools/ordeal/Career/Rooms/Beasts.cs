using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>Strikes at the weekend's great beast with each second wind that voyages have left.</summary>
internal sealed class Beasts(Player player) : Room(player)
{
    /// <summary>Seconds for a blow, with all that flies about.</summary>
    private const double Blow = 20;

    public override int Turn => 92;

    public override bool HasSign => Table.dataMap.Values.Any(CanPay);

    private static KZ_AirShipWorldBossTable Table => KZ_AirShipWorldBossTable.Instance;

    public override bool HasSent(KZ_Gift present) => Table.dataMap.Values.Any(beast => present.subject.StartsWith(beast.name + ":", StringComparison.Ordinal));

    public override bool Visit()
    {
        if (Berth.Ask<KZ_ClientGetAirshipWorldBoss>(static request => request.Execute()) == null)
        {
            return false;
        }
        bool isAny = false;
        foreach (KZ_AirShipWorldBossData boss in Data.airShipBossList)
        {
            KZ_AirShipWorldBossDefine beast = Table.Find(boss.bossID)!;
            while (boss is { hp: > 0, lifeTime: > 0 } && CanPay(beast)
                && Berth.Ask<KZ_ClientAirshipAttackWorldBoss>(request => request.Execute(boss.eventID)) is { Damage: > 0 })
            {
                isAny = true;
                Player.Meet(beast.name);
                Berth.Ledger.Spend(Blow);
            }
        }
        return isAny;
    }

    private bool CanPay(KZ_AirShipWorldBossDefine beast) => Data.GetExGachaTicketData(beast.ticketID).count >= beast.ticketCount;
}
