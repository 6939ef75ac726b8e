namespace Lanterns.Logic;

/// <summary>Pays to revive the party after a defeat.</summary>
public sealed class KZ_ClientContinueQuest() : SimpleClient("continue_quest")
{
    protected override bool NeedsDecoding => true;

    /// <param name="useTicket">1 pays with a ticket, 0 with magic stones</param>
    public void Execute(int questID, long timestamp, int useTicket) => SendRequest(body => body
        .Add("questID", questID.ToString())
        .Add("timestamp", timestamp.ToString())
        .Add("useTicket", useTicket));
}
