namespace Lanterns.App;

/// <content>Offers to go on with an interrupted battle.</content>
public sealed partial class KZ_TitleClass
{
    private const string QuestFile = KZ_QuestPrediction.PREDICTION_SAVE;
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
            GoOn(KZ_NextScene.BATTLE, Scenes.Loading);
        }
        else
        {
            // The file can't be read. If it stayed, every start would ask again.
            BattleField.DeleteSnapshot();
        }
    }

    public void CancelQuest() => KZ_MessageDialogClass.AskLoss(ST.sys(LeaveBattle), ConfirmCancelQuest, ShowRestoreQuestion);

    public void ConfirmCancelQuest() => BattleField.DeleteSnapshot();

    /// <summary>The title goes on loading behind the question.</summary>
    private void AskToResume()
    {
        if (Data.battleSnapshotEnabled && Game.Folders.Saved.Has(QuestFile))
        {
            ShowRestoreQuestion();
        }
    }
}
