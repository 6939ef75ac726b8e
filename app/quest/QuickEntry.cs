namespace Lanterns.App;

/// <summary>Enters a quest without asking the player: with the first helper, and the first party that the server admits.</summary>
public sealed class QuickEntry(KZ_QuestInfo quest)
{
    /// <summary>The energy of the smaller fight against a boss.</summary>
    private const int Energy = 30;

    /// <summary>The boss, if the quest is a raid.</summary>
    public KZ_RaidBossInfo? Boss { get; init; }

    public bool IsIn { get; private set; }

    /// <summary>The server's reason if it didn't admit any party.</summary>
    public string Refusal { get; private set; } = "";

    /// <summary>The first of the last list of helpers; null if there is none.</summary>
    public static KZ_AssistData? FirstHelp => Data.assistData.FirstOrDefault(static assist => assist.data.UID != 0);

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Finds a helper for the chosen quest.</summary>
    public static IEnumerator FindHelp() => FindHelp(KZ_QuestInfoTable.Instance.questMap.GetValueOrDefault(Data.SelectQuest));

    /// <summary>Takes the first helper, if the quest allows any.</summary>
    public static IEnumerator FindHelp(KZ_QuestInfo? quest)
    {
        Data.curAssist = null;
        if (quest?.IsFriendSupportAllowed() != false)
        {
            yield return new Ask<KZ_ClientGetQuestAssist>(static request => request.Execute()).Run();
            Data.curAssist = FirstHelp;
        }
    }

    public IEnumerator Run()
    {
        yield return FindHelp(quest);
        int usual = Data.curParty;
        for (int party = 0; !IsIn && Data.PartySize(party) > 0; party++)
        {
            Data.curParty = party;
            var enter = new Ask<KZ_ClientEnterQuest>(request => request.Execute(
                quest.ID, 0, quest.buyQuestID, Boss?.ownerUID ?? 0, Boss?.raidUID ?? 0, Boss == null ? 0 : Energy))
            {
                Refused = request => Refusal = request.promptMsg,
            };
            yield return enter.Run();
            IsIn = enter.Reply != null;
            if (!enter.IsAnswered)
            {
                break;
            }
        }
        Data.curParty = IsIn ? Data.curParty : usual;
    }
}
