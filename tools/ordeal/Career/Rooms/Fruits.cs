using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>A stamina fruit, when nothing else can be done. Whoever likes them buys some.</summary>
internal sealed class Fruits(Player player) : Room(player)
{
    public override int Turn => 900;

    public override bool HasSign => Player.Kind.EatsFruits && Data.playerData.stamina < Data.playerData.maxStamina;

    public override bool Visit() =>
        (Data.systemItem.staminaTicket > 0 || (Player.Knows<Market>() && Player.Stalls.Buy(static gift => gift.staminaTicket > 0)))
        && Berth.Ask<KZ_ClientRecoverStamina>(static request => request.Execute(useTicket: 1)) != null;
}
