/*
 * Sends the figures of a battle that wasn't won and reads from the reply only the fields that
 * quest ends share, so no rewards are listed here.
 */
namespace Lanterns.Logic;

/// <summary>Reports a lost battle, or one that was given up.</summary>
public sealed class KZ_ClientQuestFail() : QuestEndClient("quest_fail")
{
    private static readonly JsonFields<KZ_ClientQuestFail> Fields = new(SharedByEnds<KZ_ClientQuestFail>());

    /// <summary>
    /// Takes the boss damage from Data, not from an argument, so it must be up to date there before
    /// the call.
    /// </summary>
    public void Execute(int questID, long timestamp, int ownerUID, int raidUID, int mode, float battleTime, bool timeout) =>
        SendRequest(body => body
            .Add("questID", questID.ToString())
            .Add("timestamp", timestamp.ToString())
            .Add("pad", Pad())
            .Add("ownerUID", ownerUID)
            .Add("raidUID", raidUID)
            .Add("bossDamage", Data.bossDamage)
            .Add("mode", mode)
            .Add("battleTime", battleTime)
            .Add("timeout", timeout ? 1 : 0));

    protected override void ReadFields(Json reply) => Fields.Read(reply, this);
}
