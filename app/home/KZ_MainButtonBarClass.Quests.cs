namespace Lanterns.App;

/// <content>The ways to quests, which depend on how far the player has come.</content>
public sealed partial class KZ_MainButtonBarClass
{
    /// <summary>The worlds: a new captain's first quests, the story, and the events.</summary>
    public const int FirstSteps = 0, Story = 1, Events = 2;

    /// <summary>Tells the player to finish the first chapter before exploring.</summary>
    private const int NotYetExploring = 1301481;

    private const int Drill = 20161;

    private const int NotToday = 1303205, FirstFinish = 1303206;

    /// <summary>The world, chapter and zone that the quest screens show.</summary>
    public int World { get; private set; }

    public int Chapter { get; private set; }

    public int Zone { get; private set; }

    public static void ToBattleMain(int world) =>
        instance?.OpenQuests(HomeTarget.BattleMain, world, instance.Chapter, instance.Zone);

    public static void ToBattleMap(int world, int chapter) => instance?.OpenQuests(
        Data.newQuestListEnabled && world == Events && chapter == 1 ? HomeTarget.BattleMap2 : HomeTarget.BattleMap,
        world, chapter, instance.Zone);

    public static void ToBattleStage(int world, int chapter, int zone) =>
        instance?.OpenQuests(HomeTarget.BattleStage, world, chapter, zone);

    /// <summary>The list in which the player last chose a quest.</summary>
    public static void ToBattleStage() => To(HomeTarget.BattleStage);

    /// <summary>Back from making the party to where its quest was chosen.</summary>
    public static void ToBattleEntrance() => To(Data.raidUID < 1 ? HomeTarget.BattleStage : HomeTarget.RaidBoss);

    public static void ToShopQuest(bool fromQuest) => To(fromQuest ? HomeTarget.ShopQuestFromQuest : HomeTarget.ShopQuest);

    /// <summary>Asks which event quests are on now, on the way to something that needs them.</summary>
    public static Ask<KZ_ClientGetAllEventInfo> AskForEvents() => new(static request => request.Execute(0)) { IsStep = true };

    /// <param name="toZone">shows the map of its chapter, not the quests around it</param>
    public static void ToQuest(int questID, bool toZone) => instance?.OpenQuest(questID, toZone);

    /// <summary>Says which quest has to be won before the one that the player wants.</summary>
    public static void TellFirst(int questID) => KZ_MessageClass.Show(string.Format(ST.s(FirstFinish), ST.s(ST.QUEST_NAME + questID)));

    /// <summary>To the harbour guard's drill, which gives food for little stamina.</summary>
    public static void ToDrill() => ToQuest(Drill, toZone: false);

    /// <summary>
    /// Goes back to where the last quest was chosen. If all quests there are done, goes to the map or to the chapters; if
    /// somebody at home has something to say, goes home.
    /// </summary>
    public static void ToLastQuest()
    {
        if (!Data.reloadEventList && Data.LastQuest > 0 && !KZ_TutorialClass.IsAwaited && !SecondHelping.IsAwaited)
        {
            if (KZ_QuestInfoTable.Instance.questMap.TryGetValue(Data.LastQuest, out KZ_QuestInfo? quest))
            {
                bool isZoneClear = Data.CheckQuestClear(quest.ID) && Data.CheckQuestZoneClear(quest.chapter, quest.zone);
                if (!isZoneClear)
                {
                    ToBattleStage(WorldOf(quest), quest.chapter, quest.zone);
                }
                else if (Data.CheckQuestChapterClear(quest.chapter))
                {
                    ToBattleMain(Story);
                }
                else
                {
                    ToBattleMap(WorldOf(quest), quest.chapter);
                }
                return;
            }
            if (Data.eventList.Find(static quest => quest.ID == Data.LastQuest) is { } found)
            {
                ToBattleStage(Events, found.chapter, found.zone);
                return;
            }
        }
        instance?.GoHomeAtOnce();
    }

    /// <summary>Opens one of the quest screens at the place of this quest of the story.</summary>
    internal void OpenAt(HomeTarget target, KZ_QuestInfo quest)
    {
        if (target == HomeTarget.BattleMap2)
        {
            ToBattleMap(Events, 1);
        }
        else
        {
            OpenQuests(target, WorldOf(quest), quest.chapter, quest.zone);
        }
    }

    /// <summary>Asks for the events that are on now, then opens the quests.</summary>
    public void QuestButtonClick() => StartTask(SendGetEventQuest());

    /// <summary>Exploring opens after the first chapter.</summary>
    public void ExploreButtonClick()
    {
        HideAllSubBar();
        if (KZ_QuestInfoTable.Instance.questMap.Values.Any(static quest =>
            quest is { chapter: 1, stamina: >= 2 } && !Data.CheckQuestClear(quest.ID)))
        {
            KZ_MessageClass.Show(NotYetExploring);
        }
        else
        {
            Open(HomeTarget.Explore);
        }
    }

    private static int WorldOf(KZ_QuestInfo quest) => quest.chapter == 0 ? FirstSteps : Story;

    private static int MapOf(KZ_QuestInfo quest) =>
        Data.newQuestListEnabled || quest.chapter >= KZ_GlobalData.FirstOwnChapter ? quest.chapter : 1;

    private void OpenQuests(HomeTarget target, int world, int chapter, int zone)
    {
        (World, Chapter, Zone) = (world, chapter, zone);
        Open(target);
    }

    private void OpenQuest(int questID, bool toZone)
    {
        bool isStory = KZ_QuestInfoTable.Instance.questMap.TryGetValue(questID, out KZ_QuestInfo? quest);
        if (Data.reloadEventList || (!isStory && questID > 0 && Data.eventList.Count == 0))
        {
            StartTask(ToEventQuest(questID, toZone));
            return;
        }
        quest ??= Data.eventList.Find(quest => quest.ID == questID);
        if (quest == null)
        {
            KZ_MessageClass.Show(NotToday);
            GoHomeAtOnce();
        }
        else if (quest.depend > 0 && !Data.CheckQuestClear(quest.depend) && !(isStory && Data.QuestZoneState(quest.chapter, quest.zone)))
        {
            TellFirst(quest.depend);
        }
        else if (toZone)
        {
            ToBattleMap(isStory ? WorldOf(quest) : Events, isStory ? quest.chapter : MapOf(quest));
        }
        else
        {
            ToBattleStage(isStory ? WorldOf(quest) : Events, quest.chapter, quest.zone);
        }
    }

    /// <summary>Goes home because the place asked for doesn't exist. The open screen and its title go at once.</summary>
    private void GoHomeAtOnce()
    {
        if (KZ_MainInfoClass.instance == null)
        {
            skipsExit = true;
            KZ_BackBarClass.HideImmid();
        }
        Open(HomeTarget.Home);
    }

    private IEnumerator SendGetEventQuest()
    {
        uint known = Data.patchTS;
        var ask = new Ask<KZ_ClientGetAllEventInfo>(static request => request.Execute(0));
        yield return ask.Run();
        if (!ask.IsAnswered)
        {
            yield break;
        }
        if (ask.Reply != null && Data.patchTS != known)
        {
            KZ_HomeMainClass.instance?.CheckPatchFileUpdate();
        }
        Data.reloadEventList = false;
        Open(HomeTarget.Quest);
    }

    private IEnumerator ToEventQuest(int questID, bool toZone)
    {
        Ask<KZ_ClientGetAllEventInfo> ask = AskForEvents();
        yield return ask.Run();
        if (!ask.IsAnswered)
        {
            yield break;
        }
        Data.reloadEventList = false;
        if (ask.Reply != null && Data.eventList.Count > 0)
        {
            OpenQuest(questID, toZone);
        }
        else
        {
            KZ_Log.Error("ToEventQuest Fail");
            Open(HomeTarget.Quest);
        }
    }
}
