using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Uses a stamina fruit when there is nothing else to do; some kinds of players also buy them.</summary>
internal sealed class Fruits(Player player) : Activity(player)
{
    public override int Order => 900;

    public override bool HasSign => Player.Kind.EatsFruits && Data.playerData.stamina < Data.playerData.maxStamina;

    public override bool Visit() =>
        (Data.systemItem.staminaTicket > 0 || (Player.Visits<Market>() && Player.Stalls.Buy(static gift => gift.staminaTicket > 0)))
        && Session.Ask<KZ_ClientRecoverStamina>(static request => request.Execute(useTicket: 1)) != null;
}
