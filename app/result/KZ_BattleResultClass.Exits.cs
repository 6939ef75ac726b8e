namespace Lanterns.App;

/// <content>
/// What follows the result: the story after a quest that was cleared for the first time, then home.
/// </content>
public sealed partial class KZ_BattleResultClass
{
    private const int NewDay = 918;

    private static bool HasStory =>
        ((Data.isBattleWin && Data.isFirstClear) || Data.IsForTester) && QuestStory.Exists(QuestStory.After, Quest.ID);

    public void BackHome()
    {
        HomeButton.Active = SellModeButton.Active = false;
        if (HasStory && !Data.IsClientDayChanged())
        {
            Node.Active = false;
            QuestStory.Play(QuestStory.After, Quest.ID, dramaCallback);
        }
        else
        {
            StartTask(GoOn());
        }
    }

    private IEnumerator GoOn()
    {
        yield return Game.Own<Features>().TellAfterQuest(outcome, isLeaving: true);
        if (Data.IsClientDayChanged())
        {
            KZ_MessageDialogClass.Show(ST.sys(NewDay), null, ReEnterGame, closeOK: true);
        }
        else
        {
            dramaCallback();
        }
    }

    /// <summary>Goes home. Players who resumed the fight from the title screen log in first.</summary>
    private void dramaCallback()
    {
        if (Quest.isSnapshot)
        {
            Quest.isSnapshot = false;
            ReEnterGame();
        }
        else
        {
            Leave(Data.nextScene == KZ_NextScene.RAID_BOSS ? KZ_NextScene.RAID_BOSS : KZ_NextScene.BACK_HOME);
        }
    }

    private void ReEnterGame() => Leave(KZ_NextScene.ENTER_GAME);

    private static void Leave(KZ_NextScene next)
    {
        Data.nextScene = next;
        Game.Current.World.LoadScene(Scenes.Loading);
    }
}
