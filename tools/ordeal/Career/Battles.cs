using Lanterns.App;
using Lanterns.FightTool;
using Lanterns.Logic;
using Lanterns.Ordeal.Career.Activities;
using Deed = System.Func<int, System.Collections.Generic.List<Lanterns.Logic.KZ_AchievementDefine>>;

namespace Lanterns.Ordeal.Career;

/// <summary>Plays quests, and remembers which ones were too hard.</summary>
internal sealed class Battles(Player player)
{
    /// <summary>
    /// After a defeat, the player tries again once the crew is this much stronger, or after this many other quests.
    /// </summary>
    private const float Growth = 1.08f;
    private const int Patience = 5;

    /// <summary>Seconds for choosing a party and reading the results.</summary>
    private const double Around = 25;

    private static readonly Deed[] Nothing = [];

    private readonly Dictionary<int, (KZ_QuestInfo Quest, float Strength, int Quests)> defeats = [];

    /// <summary>The enemies that this player has seen in each quest.</summary>
    private readonly Dictionary<int, HashSet<int>> enemies = [];

    private int quests;

    /// <summary>The crew with which each quest was first tried.</summary>
    public List<KnownCrew> FirstTries { get; } = [];

    private Session Session => player.Session;

    private KZ_GlobalData Data => player.Session.Data;

    /// <summary>The characters who would be chosen for the lost quests.</summary>
    public IEnumerable<KZ_CharData> Losers => defeats.Values.SelectMany(defeat => player.Crew.Choose(defeat.Quest.condition));

    public bool HasLost(KZ_QuestInfo quest) => defeats.ContainsKey(quest.ID);

    /// <summary>Whether one of these enemies was in the quest last time.</summary>
    public bool HasMet(IEnumerable<int> some, KZ_QuestInfo quest) => enemies.GetValueOrDefault(quest.ID)?.Overlaps(some) == true;

    /// <summary>Whether the player has the time and stamina for the quest, and a chance to win it.</summary>
    public bool IsPossible(KZ_QuestInfo quest) => (quest.StaminaNow > 0 || quest == player.Next)
        && quest.StaminaNow <= Data.playerData.stamina
        && Data.TimeLeftOf(quest) >= 0
        && (!defeats.TryGetValue(quest.ID, out (KZ_QuestInfo Quest, float Strength, int Quests) last)
            || StrengthFor(quest) >= last.Strength * Growth || (quest == player.Next && quests >= last.Quests + Patience));

    public void Stand(IReadOnlyList<KZ_CharData> crew) => Stand(Formation.Of(crew, isAlone: true, isThoughtOut: true, Session.Game.Random));

    /// <returns>false if the server refused to start the quest</returns>
    public bool Play(KZ_QuestInfo quest)
    {
        // In an easy quest, the player can take characters who bring extra event points.
        Func<KZ_CharData, float>? liking = Data.CheckQuestClear(quest.ID) && player.Visits<Feasts>() ? Feasts.Liking : null;
        CallHelp(one => quest.IsFriendSupportAllowed() && Crew.Admits(quest.condition, Crew.Design(one)), liking);
        List<KZ_CharData> crew = player.Crew.Choose(quest.condition, liking);
        if (crew.Count == 0)
        {
            Remember(quest);
            return true;
        }
        if (Run(crew, request => request.Execute(quest.ID, 0, quest.buyQuestID, 0, 0, 0)) is not { } fight)
        {
            return false;
        }
        quests++;
        Note(quest, crew);
        if (fight.Outcome == FightOutcome.Won)
        {
            Win(quest, fight);
        }
        else
        {
            player.Today.Lost++;
            Remember(quest);
            Session.Ask<KZ_ClientQuestFail>(request => request.Execute(
                quest.ID, KZ_QuestPrediction.Instance.timestamp, 0, 0, 0, Data.timePass, fight.Outcome == FightOutcome.TimeOver));
        }
        Count(quest, fight.Outcome == FightOutcome.Won);
        if (quest.singleEnter)
        {
            Session.Ask<KZ_ClientGetAllEventInfo>(static request => request.Execute(0));
        }
        return true;
    }

    /// <summary>Chooses the strongest helper who is allowed in the quest.</summary>
    public void CallHelp(Func<KZ_CharData, bool> isWelcome, Func<KZ_CharData, float>? liking = null)
    {
        Session.Ask<KZ_ClientGetQuestAssist>(static request => request.Execute());
        var (help, slot, _) = Data.assistData.Where(static help => help.data.UID != 0)
            .SelectMany(static help => new (KZ_AssistData? Help, int Slot, KZ_CharData One)[] { (help, 0, help.data.leaderChar), (help, 1, help.leaderChar2) })
            .Where(offer => offer.One.ID != 0 && isWelcome(offer.One))
            .OrderByDescending(offer => Crews.Strength(offer.One) * (liking?.Invoke(offer.One) ?? 1)).FirstOrDefault();
        (Data.curAssist, Data.assistLeaderSelect) = (help, slot);
    }

    /// <summary>Fights with this crew and the chosen helper.</summary>
    /// <returns>null if the server refused to start the quest</returns>
    public Fight? Run(IReadOnlyList<KZ_CharData> crew, Action<KZ_ClientEnterQuest> enter)
    {
        bool isAlone = Data.AssistCharacter is null;
        Formation formation = Formation.Of(
            isAlone ? crew : [.. crew, Data.AssistCharacter!], isAlone, player.Kind.Habits.HasFlag(Habits.Places), Session.Game.Random);
        Stand(formation);
        if (Session.Ask(enter) == null)
        {
            return null;
        }
        Pack();
        enemies[KZ_QuestPrediction.Instance.ID] = [.. KZ_QuestPrediction.Instance.EnemyCounts.Keys];
        Fight fight = FightHall.Run(
            Session.Game, formation.Places, giveOrders: new CarefulPlayer(player.Kind.Habits).Command, roles: (formation.Leader, formation.Assist));
        Session.Ledger.Spend(Data.timePass + Around);
        return fight;
    }

    private void Remember(KZ_QuestInfo defeat) => defeats[defeat.ID] = (defeat, StrengthFor(defeat), quests);

    private float StrengthFor(KZ_QuestInfo quest) => player.Crew.Choose(quest.condition).Sum(Crews.Strength);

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
            Session.Ask<KZ_ClientSetParty>(static request => request.Execute());
        }
    }

    /// <summary>Packs as many items as allowed.</summary>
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
                Data.AssistCharacter is { } friend ? KnownPerson.Note(friend) : [],
                [.. crew.Select(KnownPerson.Note)],
                [.. Data.charData.Where(static one => Crew.IsPerson(one) && Crew.Design(one).type1 != KZ_UnitType.HEALER)
                    .OrderByDescending(Crews.Strength).ExceptBy(crew.Select(Group), Group)
                    .DistinctBy(static one => Crew.Design(one).element1).Select(KnownPerson.Note)],
                [.. Data.itemCarryID.Where(static item => item > 0).Select(item => new[] { item, CountCarried(item) })]));
        }
    }

    private static int Group(KZ_CharData one) => Crew.Design(one).syncGroup;

    private int CountCarried(int item) =>
        Math.Min(Data.GetItemData(item).count, KZ_ItemDataDefine.Instance.Find(item)!.maxCarry);

    private void Win(KZ_QuestInfo quest, Fight fight)
    {
        player.Today.Won++;
        defeats.Remove(quest.ID);
        if (Session.Ask<KZ_ClientCompleteQuest>(request => request.Execute(fight.Report())) == null)
        {
            return;
        }
        if (!Data.CheckQuestClear(quest.ID) && (quest.stage == 1 || Data.eventList.Contains(quest)))
        {
            player.Meet($"\"{quest.name}\"");
        }
        Data.AddClearQuest(quest.ID);
    }

    /// <summary>
    /// Reports everything that counts for achievements. All enemies of the quest count as defeated, even after a defeat.
    /// </summary>
    private void Count(KZ_QuestInfo quest, bool isWon)
    {
        Dictionary<int, int> enemies = KZ_QuestPrediction.Instance.EnemyCounts;
        Session.Do(new KZ_AchievementState().Report(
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
