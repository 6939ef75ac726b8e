using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Pays stones for stamina when there is nothing else to do, unless the next refill costs more than the last one has brought.</summary>
internal sealed class Refills(Player player) : Activity(player)
{
    /// <summary>The whole income at the last refill.</summary>
    private int before;

    public override int Order => 910;

    public override bool HasSign => Player.Kind.BuysStamina && Data.playerData.stamina < Data.playerData.maxStamina
        && Data.staminaPrice <= Data.playerData.totalMagicStone;

    public override bool Visit()
    {
        int income = Session.Ledger.Gain.StonesWorth;
        if ((Data.staminaPrice > 1 && income - before < Data.staminaPrice)
            || Session.Ask<KZ_ClientRecoverStamina>(static request => request.Execute(useTicket: 0)) == null)
        {
            return false;
        }
        before = income;
        return true;
    }
}
