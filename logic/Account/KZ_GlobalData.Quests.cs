namespace Lanterns.Logic;

/// <content>How far the player has come, and the events that run.</content>
public sealed partial class KZ_GlobalData
{
    /// <summary>From this chapter on, the chapters of events are kept apart.</summary>
    public const int FirstOwnChapter = 50;

    /// <summary>The quests that are cleared, steps of the tutorial included, and those that were seen.</summary>
    public Dictionary<int, int> questClearData = [];
    public Dictionary<int, int> questNewData = [];

    /// <summary>The quests of the running events, as the server last told them, and when it did.</summary>
    public List<KZ_QuestInfo> eventList = [];
    public DateTime eventListTime;
    public bool reloadEventList;

    public int SelectQuest;
    public int LastQuest;
    public int buyQuestID;
    public int liveQuestID;

    /// <summary>The raid that is being entered: who found it, which it is and the energy it costs.</summary>
    public int ownerUID;
    public int raidUID;
    public int energyUse;
    public int tutorialState;
    public int pointEventID;
    public int raidEventID;
    public int PointEventGet;
    public int PointEventOverKill;
    public int PointEventPoint;
    public int PointEventRank;
    public int pointEventHelp;
    public int raidEventHelp;
    public int raidBossPoint;
    public int raidKillCount;
    public int raidLevel = 1;

    private static IEnumerable<KZ_QuestInfo> Story => KZ_QuestInfoTable.Instance.questMap.Values;

    public bool AddClearQuest(int questID) => AddQuest(questClearData, questID);

    public bool CheckQuestClear(int questID) => questClearData.ContainsKey(questID);

    public bool AddOldQuest(int questID) => AddQuest(questNewData, questID);

    public bool CheckQuestNew(int questID) => !questNewData.ContainsKey(questID);

    public bool CheckQuestChapterClear(int chapter) =>
        Story.Where(quest => quest.chapter == chapter).All(IsClear);

    public bool CheckQuestZoneClear(int chapter, int zone) => In(Story, chapter, zone).All(IsClear);

    public bool CheckEvenrQuestZoneClear(int chapter, int zone) => In(eventList, chapter, zone).All(IsClear);

    public bool CheckQuestZoneNew(int chapter, int zone) => In(Story, chapter, zone).All(IsNew);

    public bool CheckEventQuestZoneNew(int chapter, int zone) => In(eventList, chapter, zone).All(IsNew);

    public bool QuestChapterState(int chapter) => Story.Any(quest => quest.chapter == chapter && IsPlayable(quest));

    public bool QuestZoneState(int chapter, int zone) => In(Story, chapter, zone).Any(IsPlayable);

    public bool QuestEventChapterState(int chapter) =>
        eventList.Exists(quest => quest.chapter == chapter && IsPlayable(quest));

    /// <summary>A quest of the story or of the events; null if neither has it.</summary>
    public KZ_QuestInfo? FindQuest(int id) =>
        KZ_QuestInfoTable.Instance.questMap.GetValueOrDefault(id) ?? eventList.Find(quest => quest.ID == id);

    public bool QuestEventZoneState(int chapter, int zone) => eventList.Exists(quest =>
        quest.zone == zone && IsPlayable(quest) && (newQuestListEnabled
            ? quest.Group || quest.chapter == chapter
            : chapter < FirstOwnChapter ? quest.chapter < FirstOwnChapter : quest.chapter == chapter));

    /// <summary>The quests on the map of an event's chapter. Older chapters share the first one's.</summary>
    public IEnumerable<KZ_QuestInfo> EventsOn(int chapter) => eventList.Where(quest =>
        newQuestListEnabled || chapter >= FirstOwnChapter ? quest.chapter == chapter : quest.chapter < FirstOwnChapter);

    /// <summary>Seconds until it is over; 0 for one that stays, less when its time is up.</summary>
    public double TimeLeftOf(KZ_QuestInfo quest) =>
        quest.timeLeft <= 0 ? 0 : quest.timeLeft - (Game.Current.Clock.Now - eventListTime).TotalSeconds;

    public bool IsPlayable(KZ_QuestInfo quest) => !(quest.Once && CheckQuestClear(quest.ID)) && IsReached(quest);

    /// <summary>Whatever has to be won before is won.</summary>
    public bool IsReached(KZ_QuestInfo quest) => quest.depend == 0 || CheckQuestClear(quest.depend);

    public bool QuestEventZoneState(int zone) => eventList.Exists(quest => quest.zone == zone && IsPlayable(quest));

    /// <summary>Replaces the list of cleared quests with the server's.</summary>
    public void ParseQuestClear(Json list) => ReadQuests(list, questClearData);

    private static bool AddQuest(Dictionary<int, int> quests, int questID)
    {
        if (questID < 1)
        {
            return false;
        }
        quests[questID] = questID;
        return true;
    }

    private static IEnumerable<KZ_QuestInfo> In(IEnumerable<KZ_QuestInfo> quests, int chapter, int zone) =>
        quests.Where(quest => quest.chapter == chapter && quest.zone == zone);

    private static void ReadQuests(Json list, Dictionary<int, int> quests)
    {
        quests.Clear();
        foreach (int id in list.Numbers)
        {
            quests[id] = id;
        }
    }

    private bool IsClear(KZ_QuestInfo quest) => CheckQuestClear(quest.ID);

    private bool IsNew(KZ_QuestInfo quest) => CheckQuestNew(quest.ID);

    private void ResetQuests()
    {
        questClearData.Clear();
        questNewData.Clear();
        ownerUID = raidUID = energyUse = pointEventHelp = raidEventHelp = 0;
    }
}
