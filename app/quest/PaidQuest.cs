namespace Lanterns.App;

/// <summary>A quest that the server has let the player into, but whose answer came late: the player had given it up by then.</summary>
internal static class PaidQuest
{
    private const int GoThere = 1301042;

    /// <summary>0 if there is none.</summary>
    public static int ID =>
        Saved.Has(KZ_QuestPrediction.PREDICTION_SAVE) && !Saved.Has(BattleField.SNAPSHOT_FILENAME) ? KZ_QuestPrediction.Instance.ID : 0;

    private static Folder Saved => Game.Current.Folders.Saved;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Asks for the quest that the player has chosen.</summary>
    public static void SetOut(KZ_ClientEnterQuest request) =>
        request.Execute(Data.SelectQuest, 0, Data.buyQuestID, Data.ownerUID, Data.raidUID, Data.energyUse);

    /// <summary>The game may have been closed before the answer came. The server only repeats it until the next login.</summary>
    public static IEnumerator FindOut()
    {
        if (Data.PartySize(Data.curParty) == 0)
        {
            yield break; // Nobody has set out. After a damaged save, the party may not even exist.
        }
        Unanswered unanswered = Game.Own<Unanswered>();
        var request = new KZ_ClientEnterQuest();
        request.Prepare(() => SetOut(request));
        if (unanswered.NumberOf(request) is > 0 and int number)
        {
            yield return unanswered.FindOut(request, number);
        }
    }

    /// <summary>Asks whether to go there first.</summary>
    /// <param name="otherwise">runs if not. The price of the other quest is lost then</param>
    public static void Offer(Action otherwise) =>
        KZ_MessageDialogClass.Show(string.Format(ST.s(GoThere), ST.s(ST.QUEST_NAME + ID)), Go, () =>
        {
            BattleField.DeleteSnapshot();
            otherwise();
        });

    private static void Go()
    {
        Data.SelectQuest = ID;
        KZ_MainButtonBarClass.ToBattleParty();
    }
}
