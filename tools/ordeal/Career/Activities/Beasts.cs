using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Attacks the weekend's great beast with all tickets that voyages have brought.</summary>
internal sealed class Beasts(Player player) : Activity(player)
{
    /// <summary>Seconds for an attack with its animation.</summary>
    private const double Blow = 20;

    public override int Order => 92;

    public override bool HasSign => Table.dataMap.Values.Any(CanPay);

    private static KZ_AirShipWorldBossTable Table => KZ_AirShipWorldBossTable.Instance;

    public override bool HasSent(KZ_Gift present) => Table.dataMap.Values.Any(beast => present.subject.StartsWith(beast.name + ":", StringComparison.Ordinal));

    public override bool Visit()
    {
        if (Session.Ask<KZ_ClientGetAirshipWorldBoss>(static request => request.Execute()) == null)
        {
            return false;
        }
        bool isAny = false;
        foreach (KZ_AirShipWorldBossData boss in Data.airShipBossList)
        {
            KZ_AirShipWorldBossDefine beast = Table.Find(boss.bossID)!;
            while (boss is { hp: > 0, lifeTime: > 0 } && CanPay(beast)
                && Session.Ask<KZ_ClientAirshipAttackWorldBoss>(request => request.Execute(boss.eventID)) is { Damage: > 0 })
            {
                isAny = true;
                Player.Meet(beast.name);
                Session.Ledger.Spend(Blow);
            }
        }
        return isAny;
    }

    private bool CanPay(KZ_AirShipWorldBossDefine beast) => Data.GetExGachaTicketData(beast.ticketID).count >= beast.ticketCount;
}
