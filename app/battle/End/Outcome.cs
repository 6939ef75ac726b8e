namespace Lanterns.App;

/// <summary>How a battle ends: the party may be called back, the server is told, and the way leads on.</summary>
public sealed partial class Outcome : BattlePart
{
    private const int GiveUp = 920, LeftBehind = 921;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static KZ_QuestPrediction Quest => KZ_QuestPrediction.Instance;

    /// <summary>Everybody lies there. Some quests let the player call them back.</summary>
    public void HandleDefeat()
    {
        if (Quest.noCont || (Quest.ownerUID != 0 && Quest.raidUID != 0))
        {
            HandleBattleFail();
        }
        else
        {
            ShowRevive();
        }
    }

    /// <summary>Nobody calls anybody back any more: the quest's time is over.</summary>
    public void EndRevive()
    {
        KZ_ReviveDialogClass.DestroyUI();
        KZ_MessageDialogClass.DestroyUI();
    }

    /// <summary>The player has had enough, and is asked first. What was done to the boss of a hunt counts all the same.</summary>
    public void BackHome() => AskToLeave(Quest.raidUID > 0 ? LeaveHunt : DoBackHome);

    /// <summary>Leaves without a word to the server.</summary>
    public void DoBackHome()
    {
        BattleField.DeleteSnapshot();
        Leave(NextScene);
    }

    public void Leave(KZ_NextScene next)
    {
        Data.nextScene = next;
        Game.World.LoadScene(Scenes.Loading);
    }

    /// <param name="otherwise">what goes on if the player stays</param>
    private static void AskToLeave(Action leave, Action? otherwise = null) =>
        KZ_MessageDialogClass.AskLoss(ST.sys(GiveUp) + "\n" + ST.sys(LeftBehind), leave, otherwise);

    private void LeaveHunt()
    {
        Battle.FindRaidBossDamage();
        HandleBattleFail();
    }

    /// <summary>Whoever came here from the title has yet to log in.</summary>
    private static KZ_NextScene NextScene => Quest.isSnapshot ? KZ_NextScene.ENTER_GAME : KZ_NextScene.BACK_HOME;

    /// <summary>The only way on from a battle that was fought to its end, won or not. The account holds all that it brought.</summary>
    private void ShowResult() => Game.World.LoadScene(Scenes.Result);

    private void ShowRevive()
    {
        // The time may have run out while something else was open.
        if (Battle.battleState == KZ_BattleState.BATTLE_WAIT_REVIVE)
        {
            KZ_ReviveDialogClass.CreateUI()?.Show(ClientContinueQuest, Shop, () => AskToLeave(DoBackHome, ShowRevive));
        }
    }

    /// <summary>Nobody runs out of time while they buy what calls the party back.</summary>
    private void Shop()
    {
        Battle.isTimeStop = true;
        KZ_ShopGoogleClass.ShowOnBattle(() =>
        {
            Battle.isTimeStop = false;
            ShowRevive();
        });
    }
}
