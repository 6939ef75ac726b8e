namespace Lanterns.App;

/// <summary>How a battle ends: the server is told, the party may be called back, and the way leads on.</summary>
public sealed class Outcome : BattlePart
{
    private const int OutgoingLamps = 190, Relight = 191, Price = 192, NoTicket = 919, GiveUp = 920, LeftBehind = 921;

    private static readonly Vector3 BeforeAll = new(0, 0, -590);

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static KZ_QuestPrediction Quest => KZ_QuestPrediction.Instance;

    /// <summary>Won, or out of time: both bring something.</summary>
    public void ClientCompleteQuest() => StartTask(SendClientCompleteQuest(again: false));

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

    public void HandleBattleFail()
    {
        Battle.Rest();
        StartTask(SendClientQuestFail());
    }

    /// <summary>Asks first.</summary>
    /// <param name="otherwise">what goes on if the player stays</param>
    public void BackHome(Action? otherwise = null) =>
        KZ_MessageDialogClass.Show(ST.sys(GiveUp) + "\n" + ST.sys(LeftBehind), DoBackHome, otherwise);

    /// <summary>Leaves without a word to the server.</summary>
    public void DoBackHome()
    {
        Battle.DeleteSnapshot();
        Leave(Quest.isSnapshot ? KZ_NextScene.ENTER_GAME : KZ_NextScene.BACK_HOME);
    }

    public void Leave(KZ_NextScene next)
    {
        Data.nextScene = next;
        Game.World.LoadScene(KZ_LoadingClass.SceneName);
    }

    /// <summary>Under the same number as before: the server may have heard it already.</summary>
    private void RedoClientCompleteQuest() => StartTask(SendClientCompleteQuest(again: true));

    private void ShowRevive()
    {
        string words = string.Join('\n', ST.sys(OutgoingLamps), ST.sys(Relight), ST.sys(Price));
        KZ_MessageDialogClass.Show(words, () => StartTask(SendClientContinueQuest()), () => BackHome(ShowRevive));
    }

    private IEnumerator SendClientContinueQuest()
    {
        bool useTicket = Data.systemItem.continueTicket > 0;
        if (!useTicket && Data.playerData.totalMagicStone < 1)
        {
            KZ_MessageClass.ShowSys(NoTicket);
            ShowRevive();
            yield break;
        }
        // Nobody who has paid runs out of time meanwhile.
        Battle.isTimeStop = true;
        var ask = new Ask<KZ_ClientContinueQuest>(request => request.Execute(Quest.ID, Quest.timestamp, useTicket ? 1 : 0))
        {
            At = BeforeAll,
            Refused = request => KZ_MessageDialogClass.Show(request.promptMsg, null, ShowRevive),
            Cancelled = ShowRevive,
        };
        yield return ask.Run();
        Battle.isTimeStop = false;
        if (ask.Reply != null)
        {
            Battle.ContinueBattle();
        }
    }

    private IEnumerator SendClientCompleteQuest(bool again)
    {
        ForgetRewards();
        var ask = new Ask<KZ_ClientCompleteQuest>(request => request.Execute(Report()))
        {
            At = BeforeAll,
            IsStep = again,
            Refused = request => KZ_MessageDialogClass.Show(request.promptMsg, null, () => BackHome(RedoClientCompleteQuest)),
            Cancelled = () => BackHome(RedoClientCompleteQuest),
        };
        yield return ask.Run();
        if (ask.Reply is not { } reply)
        {
            yield break;
        }
        Data.isBattleWin = !Battle.isTimeout;
        (Data.firstRewardMagicStone, Data.firstRewardCharID) = (reply.firstReward.MagicStone, reply.firstReward.CharID);
        (Data.firstRewardExGachaTicketID, Data.firstRewardExGachaTicketCount) =
            (reply.firstReward.ExGachaTicketID, reply.firstReward.ExGachaTicketCount);
        (Data.rewardItemID, Data.rewardItemCount, Data.rewardCharID) =
            (reply.reward.ItemID, reply.reward.ItemCount, reply.reward.CharID);
        (Data.rewardExGachaTicketID, Data.rewardExGachaTicketCount) =
            (reply.reward.ExGachaTicketID, reply.reward.ExGachaTicketCount);
        (Data.addMoney, Data.addSoul, Data.addPlayerExp) = (reply.addMoney, reply.addSoul, reply.addExp);
        Data.charAddHeartList = reply.charAddHeartList;
        Data.newCharList.AddRange(reply.charList.Select(static one => new KZ_EggDrop
        {
            eggID = one.ID,
            eggLevel = one.level,
            UID = one.UID,
        }));
        Data.AddClearQuest(Quest.ID);
        GoOn();
    }

    private IEnumerator SendClientQuestFail()
    {
        ForgetRewards();
        var ask = new Ask<KZ_ClientQuestFail>(request => request.Execute(
            Quest.ID, Quest.timestamp, Quest.ownerUID, Quest.raidUID, 0, Data.timePass, Battle.isTimeout))
        {
            At = BeforeAll,
            Refused = request => KZ_MessageDialogClass.Show(request.promptMsg, null, DoBackHome),
            Cancelled = DoBackHome,
        };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            Data.isBattleWin = false;
            GoOn();
        }
    }

    private void GoOn()
    {
        Battle.DeleteSnapshot();
        Leave(KZ_NextScene.BACK_HOME);
    }

    private QuestReport Report() => new(Quest.ID, Quest.timestamp)
    {
        TotalContinue = Data.continueCount,
        AssistPlayerUID = Data.curAssist?.data.UID ?? 0,
        MoneyDrop = Battle.battleReward[0],
        SoulDrop = Battle.battleReward[1],
        OverkillDrops = Battle.overkillSuccessList,
        DeadDrops = Battle.deadDropSuccessList,
        OwnerUID = Quest.ownerUID,
        RaidUID = Quest.raidUID,
        BattleTime = Data.timePass,
        Timeout = Battle.isTimeout,
    };

    /// <summary>The screen after this one counts from here.</summary>
    private static void ForgetRewards()
    {
        Data.firstRewardMagicStone = Data.firstRewardCharID = Data.firstRewardExGachaTicketID = 0;
        Data.firstRewardExGachaTicketCount = Data.rewardItemID = Data.rewardItemCount = Data.rewardCharID = 0;
        Data.rewardExGachaTicketID = Data.rewardExGachaTicketCount = Data.addMoney = Data.addSoul = Data.addPlayerExp = 0;
        Data.PointEventGet = Data.PointEventOverKill = Data.questExGachaTicketID = Data.questExGachaTicketAdded = 0;
        Data.newCharList.Clear();
        (Data.lastPlayerExp, Data.lastPlayerRank) = (Data.playerData.playerExp, Data.playerData.playerRank);
    }
}
