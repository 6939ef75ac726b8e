namespace Lanterns.Logic;

/// <summary>Pays for the fallen party to rise again.</summary>
public sealed class KZ_ClientContinueQuest() : KZ_SimpleClient("continue_quest")
{
    protected override bool NeedsDecoding => true;

    /// <param name="useTicket">1 pays with a ticket, 0 with magic stones</param>
    public void Execute(int questID, long timestamp, int useTicket) => SendRequest(body => body
        .Add("questID", questID.ToString())
        .Add("timestamp", timestamp.ToString())
        .Add("useTicket", useTicket));
}
