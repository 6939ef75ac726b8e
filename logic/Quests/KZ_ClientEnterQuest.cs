/*
 * Asks to enter a quest and loads the reply into the shared KZ_QuestPrediction. Execute writes the
 * request, with AddParty and AddAssist adding who fights. ParseReply empties the prediction, reads
 * the status and balances, and parses the quest only when result is true, so after a refusal no
 * earlier quest is left in it.
 */
namespace Lanterns.Logic;

/// <summary>Enters a quest with the chosen party. The reply holds the quest's content.</summary>
public sealed class KZ_ClientEnterQuest() : KZ_Client("enter_quest")
{
    public string errorMsg = "";

    protected override bool NeedsDecoding => true;

    /// <param name="buyQuestID">what the quest was bought as, or 0</param>
    /// <param name="ownerUID">whose raid boss it is, or 0</param>
    public void Execute(int questID, int mode, int buyQuestID, int ownerUID, int raidUID, int energyUse) => SendRequest(body =>
    {
        body.Add("questID", questID)
            .Add("pad", Pad())
            .Add("mode", mode)
            .Add("buyQuestID", buyQuestID)
            .Add("ownerUID", ownerUID)
            .Add("raidUID", raidUID)
            .Add("energyUse", energyUse);
        AddParty(body);
        AddAssist(body);
    });

    protected override void ParseReply(Json reply)
    {
        KZ_QuestPrediction quest = KZ_QuestPrediction.Instance;
        quest.Reset();
        // Unlike elsewhere, the letter case counts here, because the quest's own members stand beside these.
        result = reply["result"].Flag;
        versionFail = reply["versionFail"].Flag;
        serverParseError = reply["serverParseError"].Flag;
        backTitle = reply["backTitle"].Flag;
        androidURL = reply["androidURL"].Word;
        iosURL = reply["iosURL"].Word;
        promptMsg = reply["promptMsg"].Word;
        errorMsg = reply["errorMsg"].Word;
        UID = reply["UID"].Int;
        // Stamina and energy change only if the reply has a number for them, so leaving them out
        // keeps the present values.
        if (reply["newStamina"] is { IsNumber: true } stamina)
        {
            Data.playerData.stamina = stamina.Float;
        }
        if (reply["newEnergy"] is { IsNumber: true } energy)
        {
            Data.playerData.energy = energy.Float;
        }
        Balance.ReadTickets(reply["updatedTicketArray"]);
        if (result)
        {
            quest.ParsePredictionJSONObject(reply);
            // Saves from the reply itself, not from the record parsed out of it.
            if (Data.battleSnapshotEnabled)
            {
                KZ_QuestPrediction.SaveJSONFile(reply, Data.snapshotDecoded);
            }
        }
    }

    private static void AddParty(JsonWriter body)
    {
        KZ_PartyData party = Data.partyData[Data.curParty];
        int count = 0, leaderIndex = -1, leaderUID = 0;
        for (int slot = 0; slot < party.charUID.Length; slot++)
        {
            // A slot whose UID finds no character is skipped without raising count, so the
            // numbered keys have no gaps.
            if (Data.FindCharByUID(party.charUID[slot]) is not { } character)
            {
                continue;
            }
            body.Add($"charUID{count}", character.UID)
                .Add($"charID{count}", character.ID)
                .Add($"charLevel{count}", character.level);
            // Translates the slot into the position sent. With slot 0 empty and charLeader 2, the
            // leader goes out as index 1; if no character is in the leader's slot, -1 and 0 are
            // sent.
            if (slot == party.charLeader)
            {
                (leaderIndex, leaderUID) = (count, character.UID);
            }
            count++;
        }
        body.Add("leaderIndex", leaderIndex).Add("leaderUID", leaderUID);
    }

    private static void AddAssist(JsonWriter body)
    {
        // Both the chosen assist and its character must be present; otherwise zeros stand for
        // nobody.
        if (Data is not { curAssist: { } assist, AssistCharacter: { } character })
        {
            body.Add("friendPlayerUID", 0).Add("friendCharID", 0).Add("friendCharLevel", 0);
            return;
        }
        body.Add("friendPlayerUID", assist.data.UID)
            .Add("friendCharUID", character.UID)
            .Add("friendCharID", character.ID)
            .Add("friendCharLevel", character.level);
    }
}
