namespace Lanterns.App;

/// <summary>Ends a fight: offers to revive the party, reports to the server, and opens the next scene.</summary>
public sealed partial class Outcome : BattlePart
{
    private const int GiveUp = 920, LeftBehind = 921;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static KZ_QuestPrediction Quest => KZ_QuestPrediction.Instance;

    /// <summary>Called when the whole party is dead. Some quests let the player revive it.</summary>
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

    /// <summary>Closes the offer to revive the party when the quest's time is up.</summary>
    public void EndRevive()
    {
        KZ_ReviveDialogClass.DestroyUI();
        KZ_MessageDialogClass.DestroyUI();
    }

    /// <summary>Lets the player leave the fight, after a question. Damage to the boss of a hunt still counts.</summary>
    public void BackHome() => AskToLeave(Quest.raidUID > 0 ? LeaveHunt : DoBackHome);

    /// <summary>Leaves without telling the server.</summary>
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

    /// <param name="otherwise">runs if the player stays</param>
    private static void AskToLeave(Action leave, Action? otherwise = null) =>
        KZ_MessageDialogClass.AskLoss(ST.sys(GiveUp) + "\n" + ST.sys(LeftBehind), leave, otherwise);

    private void LeaveHunt()
    {
        Battle.FindRaidBossDamage();
        HandleBattleFail();
    }

    /// <summary>Players who resumed this fight from the title screen still have to log in.</summary>
    private static KZ_NextScene NextScene => Quest.isSnapshot ? KZ_NextScene.ENTER_GAME : KZ_NextScene.BACK_HOME;

    /// <summary>Opens the result screen, which reads the rewards from the account.</summary>
    private void ShowResult() => Game.World.LoadScene(Scenes.Result);

    private void ShowRevive()
    {
        // The time may have run out while another dialog was open.
        if (Battle.battleState == KZ_BattleState.BATTLE_WAIT_REVIVE)
        {
            KZ_ReviveDialogClass.CreateUI()?.Show(ClientContinueQuest, Shop, () => AskToLeave(DoBackHome, ShowRevive));
        }
    }

    /// <summary>The quest's time stands still while the player is in the store.</summary>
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
