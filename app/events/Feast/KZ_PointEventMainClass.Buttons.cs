namespace Lanterns.App;

/// <content>The buttons, which lead to pages and to up to three quests, the newest first.</content>
public sealed partial class KZ_PointEventMainClass
{
    private const int MostQuests = 3;

    private void LoadButton()
    {
        actions.Clear();
        Add(Table.HelpList.Count > 0, Table.EventHelp, () => StartTask(Leave(ShowHelp)));
        Add(Table.GiftList.Count > 0, Table.EventReward, () => StartTask(Leave(ShowReward)));
        Add(Table.GiftRankList.Count > 0, Table.EventRank, () => StartTask(Leave(ShowRank)));
        Add(Table.CharList.Count > 0, Table.EventChar, () => StartTask(Leave(ShowChar)));
        foreach (KZ_PointEventButton quest in Table.ButtonList.AsEnumerable().Reverse().Take(MostQuests))
        {
            Add(true, quest.ButtonIcon, () => ToQuest(quest), quest);
        }
        for (int i = 0; i < ButtonLayerList.Length; i++)
        {
            ButtonLayerList[i].Node.Active = i < actions.Count;
        }
    }

    private void Add(bool isThere, string picture, Action action, KZ_PointEventButton? quest = null)
    {
        if (isThere)
        {
            ButtonLayerList[actions.Count].Show(picture, quest, isNewest: quest == Table.ButtonList.LastOrDefault());
            actions.Add(action);
        }
    }

    private IEnumerator Leave(Action then)
    {
        yield return SlideOut();
        GiveWay();
        then();
    }

    private void ShowHelp()
    {
        Data.pointEventHelp = Table.EventID;
        Data.isDirty = true;
        Clear(isPage: true);
        HelpLayer.Show(Table.HelpList, ShowButton);
    }

    private void ShowReward()
    {
        Clear(isPage: true, isWide: true);
        RewardLayer.Show(Table.GiftList, ShowButton);
    }

    private void ShowRank()
    {
        Clear(isPage: true, isWide: true);
        RankLayer.Show(Table.EventID, ShowButton);
    }

    private void ShowChar()
    {
        Clear(isPage: true);
        CharLayer.Show(Table.CharList, true, ShowButton);
    }

    private void ToQuest(KZ_PointEventButton quest)
    {
        if (FeastWords.WhenClosed(ServerTime.Read(quest.startTime), ServerTime.Read(quest.endTime)) is { } closed)
        {
            KZ_MessageClass.Show(closed);
        }
        else
        {
            StartTask(LeaveFor(quest));
        }
    }

    /// <summary>Asks for the event quests first: there are none after a login, and later they may be those of another day.</summary>
    private IEnumerator LeaveFor(KZ_PointEventButton quest)
    {
        Ask<KZ_ClientGetAllEventInfo> ask = KZ_MainButtonBarClass.AskForEvents();
        yield return ask.Run();
        if (ask.Reply == null)
        {
            yield break;
        }
        if (FirstBefore(quest.QuestId) is { } first)
        {
            KZ_MainButtonBarClass.TellFirst(first);
        }
        else
        {
            yield return Leave(() => KZ_MainButtonBarClass.ToQuest(quest.QuestId > 0 ? quest.QuestId : quest.ZoneId, quest.QuestId < 1));
        }
    }

    /// <summary>The quest that has to be won first; null if the player may begin. A feast's quests wait for each other, too.</summary>
    private static int? FirstBefore(int id) => Data.eventList.Find(quest => quest.ID == id) is { } quest && !Data.IsReached(quest)
        ? FirstBefore(quest.depend) ?? quest.depend : null;
}
