using Lanterns.App;
using Lanterns.FightTool;
using Lanterns.Logic;
using Deed = System.Func<int, System.Collections.Generic.List<Lanterns.Logic.KZ_AchievementDefine>>;

namespace Lanterns.Ordeal.Career;

/// <summary>Takes the crew into quests, and remembers who was too strong.</summary>
internal sealed class Battles(Player player)
{
    private const int Bench = 4;

    /// <summary>A crew that has lost comes back when it has grown by so much, or has tried so often to.</summary>
    private const float Growth = 1.08f;
    private const int Patience = 5;

    /// <summary>Seconds for the way in, with a look at the party, and for reading what a quest has brought.</summary>
    private const double Around = 25;

    private static readonly Deed[] Nothing = [];

    private readonly Dictionary<int, (float Strength, int Quests)> defeats = [];
    private int quests;

    /// <summary>With whom each quest was tried first.</summary>
    public List<KnownCrew> FirstTries { get; } = [];

    private Berth Berth => player.Berth;

    private KZ_GlobalData Data => player.Berth.Data;

    public bool HasBeaten(KZ_QuestInfo quest) => defeats.ContainsKey(quest.ID);

    /// <summary>There is stamina for it, and hope.</summary>
    public bool IsPossible(KZ_QuestInfo quest) => quest.StaminaNow is > 0 and var price && price <= Data.playerData.stamina
        && (!defeats.TryGetValue(quest.ID, out (float Strength, int Quests) last)
            || player.Crew.Strength >= last.Strength * Growth || (quest == player.Next && quests >= last.Quests + Patience));

    public void Stand(IReadOnlyList<KZ_CharData> crew) => Stand(Formation.Of(crew, isAlone: true, isThoughtOut: true, Berth.Game.Random));

    /// <returns>false when the server didn't let the crew in</returns>
    public bool Play(KZ_QuestInfo quest)
    {
        Berth.Ask<KZ_ClientGetQuestAssist>(static request => request.Execute());
        Data.curAssist = !quest.IsFriendSupportAllowed() ? null : Data.assistData.FirstOrDefault(
            help => help.data.UID != 0 && Crew.Admits(quest.condition, Crew.Design(help.data.leaderChar)));
        List<KZ_CharData> crew = player.Crew.Choose(quest.condition);
        if (crew.Count == 0)
        {
            Remember(quest);
            return true;
        }
        bool isAlone = Data.AssistCharacter is null;
        Formation formation = Formation.Of(
            isAlone ? crew : [.. crew, Data.AssistCharacter!], isAlone, player.Kind.Minds.HasFlag(Minds.Places), Berth.Game.Random);
        Stand(formation);
        if (Berth.Ask<KZ_ClientEnterQuest>(request => request.Execute(quest.ID, 0, quest.buyQuestID, 0, 0, 0)) == null)
        {
            return false;
        }
        Pack();
        quests++;
        Note(quest, crew);
        Fight fight = FightHall.Run(
            Berth.Game, formation.Places, captain: new Captain(player.Kind.Minds).Command, roles: (formation.Leader, formation.Assist));
        Berth.Ledger.Spend(Data.timePass + Around);
        if (fight.Outcome == FightOutcome.Won)
        {
            Win(quest, fight);
        }
        else
        {
            player.Today.Lost++;
            Remember(quest);
            Berth.Ask<KZ_ClientQuestFail>(request => request.Execute(
                quest.ID, KZ_QuestPrediction.Instance.timestamp, 0, 0, 0, Data.timePass, fight.Outcome == FightOutcome.TimeOver));
        }
        Count(quest, fight.Outcome == FightOutcome.Won);
        return true;
    }

    private void Remember(KZ_QuestInfo defeat) => defeats[defeat.ID] = (player.Crew.Strength, quests);

    private void Stand(Formation formation)
    {
        KZ_PartyData party = Data.partyData[Data.curParty = 0];
        int[] before = [.. party.charUID];
        for (int place = 0; place < party.charUID.Length; place++)
        {
            party.charUID[place] = place == formation.Assist ? 0 : formation.Places[place]?.UID ?? 0;
        }
        party.charLeader = formation.Leader;
        party.friendSlot = formation.Assist >= 0 ? formation.Assist : Array.IndexOf(party.charUID, 0);
        if (!before.SequenceEqual(party.charUID))
        {
            Berth.Ask<KZ_ClientSetParty>(static request => request.Execute());
        }
    }

    /// <summary>Things for fights, as many as one may carry.</summary>
    private void Pack()
    {
        Array.Clear(Data.itemCarryID);
        foreach ((int place, KZ_ItemData item) in Data.itemData
            .Where(static item => item.count > 0 && KZ_ItemDataDefine.Instance.Find(item.itemID) is { maxCarry: > 0 })
            .OrderBy(static item => item.itemID).Take(Data.itemCarryID.Length).Index())
        {
            Data.itemCarryID[place] = item.itemID;
        }
    }

    private void Note(KZ_QuestInfo quest, List<KZ_CharData> crew)
    {
        if (!FirstTries.Exists(one => one.Quest == quest.ID))
        {
            FirstTries.Add(new(
                quest.ID,
                KZ_QuestPrediction.Instance.sectionList[0].enemyList[0].level,
                Names(crew),
                Names(Data.charData.Where(Crew.IsPerson).OrderByDescending(Crews.Strength)
                    .ExceptBy(crew.Select(Group), Group).Take(Bench)),
                [.. Data.itemCarryID.Where(static item => item > 0).Select(item => new[] { item, CountCarried(item) })]));
        }
    }

    private static int Group(KZ_CharData one) => Crew.Design(one).syncGroup;

    private static int[][] Names(IEnumerable<KZ_CharData> people) => [.. people.Select(static one => new[] { one.ID, one.level })];

    private int CountCarried(int item) =>
        Math.Min(Data.GetItemData(item).count, KZ_ItemDataDefine.Instance.Find(item)!.maxCarry);

    private void Win(KZ_QuestInfo quest, Fight fight)
    {
        player.Today.Won++;
        defeats.Remove(quest.ID);
        if (Berth.Ask<KZ_ClientCompleteQuest>(request => request.Execute(fight.Report())) == null)
        {
            return;
        }
        if (!Data.CheckQuestClear(quest.ID) && (quest.stage == 1 || Data.eventList.Contains(quest)))
        {
            player.Meet($"\"{quest.name}\"");
        }
        Data.AddClearQuest(quest.ID);
    }

    /// <summary>What counts for feats. Everybody who waited in the quest does, even after a defeat.</summary>
    private void Count(KZ_QuestInfo quest, bool isWon)
    {
        Dictionary<int, int> enemies = KZ_QuestPrediction.Instance.EnemyCounts;
        Berth.Do(new KZ_AchievementState().Report(
        [
            Add(KZ_AchievementType.USE_STAMINA, quest.StaminaNow),
            Add(KZ_AchievementType.KILL, enemies.Values.Sum()),
            group => KZ_AchievementsCheck.getUpdateByCdID(group, KZ_AchievementType.KILL_ID, enemies),
            .. Data.curAssist is { } help ? [Add(help.friend ? KZ_AchievementType.ASSIST : KZ_AchievementType.ASSIST_ASTRANGER, 1)] : Nothing,
            .. isWon ? [Add(KZ_AchievementType.QUEST, 1), With(KZ_AchievementType.QUEST_LIST_R, quest.ID),
                With(KZ_AchievementType.QUEST_TYPE, quest.Type)] : Nothing,
        ]));

        static Deed Add(int deed, int count) => group => KZ_AchievementsCheck.getUpdateByAdd(group, deed, count);

        static Deed With(int deed, int id) => group => KZ_AchievementsCheck.getUpdateByAdd(group, deed, id, 1);
    }
}
