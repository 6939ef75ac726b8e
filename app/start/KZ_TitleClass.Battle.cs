namespace Lanterns.App;

/// <content>A battle that was broken off can be taken up again.</content>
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
            // Or each start would ask about a battle that nobody can take up.
            BattleField.DeleteSnapshot();
        }
    }

    public void CancelQuest() => KZ_MessageDialogClass.AskLoss(ST.sys(LeaveBattle), ConfirmCancelQuest, ShowRestoreQuestion);

    public void ConfirmCancelQuest() => BattleField.DeleteSnapshot();

    /// <summary>The way into the game stays open behind the question.</summary>
    private void AskToResume()
    {
        if (Data.battleSnapshotEnabled && Game.Folders.Saved.Has(QuestFile))
        {
            ShowRestoreQuestion();
        }
    }
}
