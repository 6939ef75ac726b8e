namespace Lanterns.App;

/// <content>What happens when the player taps a quest. If they can't enter it, a message says why.</content>
public sealed partial class KZ_BattleListStageClass
{
    private const int BagIsFull = 130, NeverEnough = 7;

    public void ButtonClick(KZ_QuestInfo quest)
    {
        int cost = quest.StaminaNow;
        if (PaidQuest.ID == quest.ID)
        {
            SelectBattle(quest);
        }
        else if (PaidQuest.ID > 0)
        {
            PaidQuest.Offer(() => ButtonClick(quest));
        }
        else if (KZ_MessageDialog2Class.Stops())
        {
            return;
        }
        else if (Data.GetTotalItemCount() > Data.playerData.itemListLimit)
        {
            KZ_MessageClass.ShowSys(BagIsFull);
        }
        else if (cost > Data.playerData.maxStamina)
        {
            KZ_MessageClass.ShowSys(NeverEnough);
        }
        else if (Data.playerData.stamina < cost)
        {
            ShowUseItemDialog();
        }
        else
        {
            SelectBattle(quest);
            Data.reloadEventList |= quest.singleEnter;
        }
    }

    /// <summary>Offers to read the quest's stories again, if there are any.</summary>
    public void IconClick(KZ_QuestInfo quest)
    {
        bool hasBefore = KZ_BattleListButtonClass.HasStory(quest, QuestStory.Before);
        bool hasAfter = KZ_BattleListButtonClass.HasStory(quest, QuestStory.After);
        if (hasBefore || hasAfter)
        {
            StoryReplayDialog.CreateUI()?.Show(quest.ID, hasBefore, hasAfter);
        }
        else
        {
            ButtonClick(quest);
        }
    }

    public void InfoButtonClick(KZ_QuestInfo quest) =>
        KZ_EvolveInfoClass.Show(quest.condition, quest.dropChar, quest.recommendChar, quest.banner);

    public void SelectBattle(KZ_QuestInfo quest)
    {
        (Data.SelectQuest, Data.buyQuestID) = (quest.ID, quest.buyQuestID);
        Data.ownerUID = Data.raidUID = Data.energyUse = 0;
        if (quest.IsFriendSupportAllowed())
        {
            StartTask(SendClientGetQuestAssist());
        }
        else
        {
            Data.curAssist = null;
            KZ_MainButtonBarClass.ToBattleParty();
        }
    }

    /// <summary>Fetches the list of helpers. If the server has none, the player can still go alone.</summary>
    private static IEnumerator SendClientGetQuestAssist()
    {
        var ask = new Ask<KZ_ClientGetQuestAssist>(static request => request.Execute())
        {
            Refused = static _ => KZ_Log.Error("KZ_ClientGetQuestAssist Fail"),
        };
        yield return ask.Run();
        if (ask.IsAnswered)
        {
            KZ_AssistsClass.FromParty = false;
            KZ_MainButtonBarClass.ToAssist();
        }
    }
}
