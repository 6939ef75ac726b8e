using Lanterns.FightTool;
using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Buys what the crew needs to evolve, then food if the story was too hard, then tickets for lanterns.</summary>
internal sealed class Market(Player player) : SittingActivity(player)
{
    public override int Order => 30;

    protected override bool LookIn()
    {
        Stalls stalls = Player.Stalls;
        stalls.Refresh();
        bool isAny = false;
        foreach (int person in Player.Crew.MissingHelp())
        {
            isAny |= stalls.Buy(gift => gift.charID == person);
        }
        while (Player.IsStuck && stalls.Buy(static gift => gift.charID > 0))
        {
            isAny = true;
        }
        while (stalls.Buy(static gift => gift.gachaTicket > 0))
        {
            isAny = true;
        }
        return isAny;
    }
}
