namespace Lanterns.App;

/// <content>A battle that was broken off can be taken up again.</content>
public sealed partial class KZ_TitleClass
{
    private const string QuestFile = KZ_QuestPrediction.PREDICTION_SAVE, SnapshotFile = "/KZ_TempData2.dat";
    private const int ReturnToBattle = 938, LeaveBattle = 939;

    public void ShowRestoreQuestion() =>
        KZ_MessageDialogClass.Show(ST.sys(ReturnToBattle), RestoreQuest, CancelQuest, true);

    public void RestoreQuest()
    {
        KZ_QuestPrediction quest = KZ_QuestPrediction.Instance;
        quest.LoadJSONFile(QuestFile);
        if (quest.loaded)
        {
            quest.isSnapshot = true;
            GoOn(KZ_NextScene.BATTLE, KZ_LoadingClass.SceneName);
        }
    }

    public void CancelQuest() => KZ_MessageDialogClass.Show(ST.sys(LeaveBattle), ConfirmCancelQuest, ShowRestoreQuestion, true);

    public void ConfirmCancelQuest() => DeleteSnapshot();

    public static void DeleteSnapshot()
    {
        Folder saved = Game.Current.Folders.Saved;
        saved.Delete(QuestFile);
        saved.Delete(SnapshotFile);
    }

    /// <summary>The way into the game stays open behind the question.</summary>
    private void AskToResume()
    {
        if (Data.battleSnapshotEnabled && Game.Folders.Saved.Has(QuestFile))
        {
            ShowRestoreQuestion();
        }
    }
}
