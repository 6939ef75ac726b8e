using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Special tickets that some quests bring each time, such as furnace materials.</summary>
internal sealed class FoundTickets : Feature
{
    public override void WinQuest(Call call, QuestRow quest, Spoils spoils)
    {
        if (quest.Reward is { ExGacha: > 0 } pay)
        {
            call.Player.AddSpecialTicket(pay.ExGacha, pay.ExGachaCount);
            (spoils.Ticket, spoils.TicketCount) = (pay.ExGacha, pay.ExGachaCount);
        }
    }

    public override void TellSpoils(Call call, Spoils spoils)
    {
        if (spoils.Ticket > 0 && call.Reply["reward"] is JsonObject reward)
        {
            (reward["exGachaTicketID"], reward["exGachaTicketCount"]) = (spoils.Ticket, spoils.TicketCount);
        }
    }
}

internal sealed partial record Spoils
{
    public int Ticket { get; set; }

    public int TicketCount { get; set; }
}
