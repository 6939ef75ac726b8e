namespace Lanterns.App;

/// <content>The requests at the end of a fight, and the rewards in their replies.</content>
public sealed partial class Outcome
{
    private static readonly Vector3 BeforeAll = new(0, 0, -590);

    /// <summary>
    /// Called when the fight was won or its time is up. In the second case, the fight can't be resumed, even if this request
    /// fails.
    /// </summary>
    public void ClientCompleteQuest()
    {
        if (Battle.isTimeout)
        {
            BattleField.DeleteSnapshot();
        }
        StartTask(SendClientCompleteQuest());
    }

    /// <summary>Called when the fight is lost and the party won't be revived.</summary>
    public void HandleBattleFail()
    {
        Battle.Rest();
        BattleField.DeleteSnapshot();
        StartTask(SendClientQuestFail());
    }

    /// <summary>
    /// The game may have been closed while the player paid for a revival. If the server has taken the price, the party is revived now.
    /// </summary>
    public IEnumerator TakeUpRevival()
    {
        Unanswered unanswered = Game.Own<Unanswered>();
        foreach (int useTicket in new[] { 0, 1 })
        {
            var request = new KZ_ClientContinueQuest();
            request.Prepare(() => request.Execute(Quest.ID, Quest.timestamp, useTicket));
            if (unanswered.NumberOf(request) is > 0 and int number)
            {
                yield return unanswered.FindOut(request, number);
                yield return new Func<bool>(() => Battle.TakesOrders);
                if (request.result)
                {
                    Battle.ContinueBattle();
                }
            }
        }
    }

    private void ClientContinueQuest(bool useTicket) => StartTask(SendClientContinueQuest(useTicket));

    private IEnumerator SendClientContinueQuest(bool useTicket)
    {
        KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "continue");
        if (!useTicket)
        {
            KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "cubeuse");
        }
        // The quest's time stands still while the player pays.
        Battle.isTimeStop = true;
        // The server may have taken the price already, so the player can only try again.
        var ask = new Ask<KZ_ClientContinueQuest>(request => request.Execute(Quest.ID, Quest.timestamp, useTicket ? 1 : 0))
        {
            At = BeforeAll,
            IsMust = true,
            OutlivesGame = true,
            Refused = request => Tell(request, ShowRevive),
        };
        yield return ask.Run();
        Battle.isTimeStop = false;
        if (ask.Reply != null)
        {
            Battle.ContinueBattle();
        }
    }

    private IEnumerator SendClientCompleteQuest()
    {
        if (Quest.ID == KZ_Define.TUTORIAL_QUEST_ENTRY)
        {
            KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "tutorialphase18");
        }
        ForgetRewards();
        var ask = new Ask<KZ_ClientCompleteQuest>(request => request.Execute(Battle.Report()))
        {
            At = BeforeAll,
            Refused = request => Tell(request, ShowReconnectCompleteQuest),
            Cancelled = CancelReconnectBackHome,
        };
        yield return ask.Run();
        if (ask.Reply is { } reply)
        {
            // Only this reply tells what the quest has opened, and who has to be locked.
            Data.Save();
            BattleField.DeleteSnapshot();
            KeepRewards(reply);
            ShowResult();
        }
    }

    private IEnumerator SendClientQuestFail()
    {
        ForgetRewards();
        var ask = new Ask<KZ_ClientQuestFail>(request => request.Execute(
            Quest.ID, Quest.timestamp, Quest.ownerUID, Quest.raidUID, 0, Data.timePass, Battle.isTimeout))
        {
            At = BeforeAll,
            Refused = request => Tell(request, DoBackHome),
            Cancelled = DoBackHome,
        };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            Data.isBattleWin = false;
            ShowResult();
        }
    }

    /// <summary>Shows the server's refusal.</summary>
    private static void Tell(KZ_Client request, Action then)
    {
        Chime.Play("Error");
        KZ_MessageDialogClass.Show(request.promptMsg, null, then);
    }

    /// <summary>Offers another try, or to leave without the rewards.</summary>
    private void ShowReconnectCompleteQuest()
    {
        Hold overlay = KZ_ConnectingMsgClass.Show(this, BeforeAll);
        KZ_ConnectingMsgClass.ReConnecting(
            () =>
            {
                overlay.Dispose();
                StartTask(SendClientCompleteQuest());
            },
            () =>
            {
                overlay.Dispose();
                CancelReconnectBackHome();
            });
    }

    private void CancelReconnectBackHome() => AskToLeave(DoBackHome, ShowReconnectCompleteQuest);

    /// <summary>Clears the last fight's rewards. The result screen counts up from here.</summary>
    private static void ForgetRewards()
    {
        Data.firstRewardMagicStone = Data.firstRewardCharID = Data.firstRewardExGachaTicketID = 0;
        Data.firstRewardItemID = Data.firstRewardItemCount = 0;
        Data.firstRewardExGachaTicketCount = Data.rewardItemID = Data.rewardItemCount = Data.rewardCharID = 0;
        Data.rewardExGachaTicketID = Data.rewardExGachaTicketCount = Data.addMoney = Data.addSoul = Data.addPlayerExp = 0;
        Data.addExchangePoint = 0;
        Data.PointEventGet = Data.PointEventOverKill = Data.questExGachaTicketID = Data.questExGachaTicketAdded = 0;
        Data.newCharList.Clear();
        (Data.lastPlayerExp, Data.lastPlayerRank) = (Data.playerData.playerExp, Data.playerData.playerRank);
    }

    private void KeepRewards(KZ_ClientCompleteQuest reply)
    {
        Data.isBattleWin = !Battle.isTimeout;
        (Data.firstRewardMagicStone, Data.firstRewardCharID) = (reply.firstReward.MagicStone, reply.firstReward.CharID);
        (Data.firstRewardItemID, Data.firstRewardItemCount) = (reply.firstReward.ItemID, reply.firstReward.ItemCount);
        (Data.firstRewardExGachaTicketID, Data.firstRewardExGachaTicketCount) =
            (reply.firstReward.ExGachaTicketID, reply.firstReward.ExGachaTicketCount);
        (Data.rewardItemID, Data.rewardItemCount, Data.rewardCharID) =
            (reply.reward.ItemID, reply.reward.ItemCount, reply.reward.CharID);
        (Data.rewardExGachaTicketID, Data.rewardExGachaTicketCount) =
            (reply.reward.ExGachaTicketID, reply.reward.ExGachaTicketCount);
        (Data.addMoney, Data.addSoul, Data.addPlayerExp) = (reply.addMoney, reply.addSoul, reply.addExp);
        Data.addExchangePoint = reply.addExchangePoint;
        Data.charAddHeartList = reply.charAddHeartList;
        Data.newCharList.AddRange(reply.charList.Select(static one => new KZ_EggDrop
        {
            eggID = one.ID,
            eggLevel = one.level,
            UID = one.UID,
        }));
    }
}
