using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>A stamina fruit, when nothing else can be done.</summary>
internal sealed class Fruits(Player player) : Room(player)
{
    public override int Turn => 900;

    public override bool HasSign => Player.Kind.EatsFruits && Data.systemItem.staminaTicket > 0;

    public override bool Visit() => Berth.Ask<KZ_ClientRecoverStamina>(static request => request.Execute(useTicket: 1)) != null;
}
