using Lanterns.App;
using Lanterns.FightTool;
using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>Plays as most people do: whatever glows first, then the story, and something easier after a defeat.</summary>
internal sealed class Player(Berth berth, Habits habits)
{
    /// <summary>What lanterns cost: ten at once, and one of the friends'.</summary>
    private const int Ten = 45, Friends = 200;

    /// <summary>The lanterns with better company, and what they take.</summary>
    private const int BrightLanterns = 4, BrightTicket = 1001;

    private const int MostLanterns = 9, MostFood = 10, Bench = 4, Stores = 4;

    /// <summary>A crew that has lost comes back when it has grown by so much, or has tried so often to.</summary>
    private const float Growth = 1.08f;
    private const int Patience = 5;

    private readonly Dictionary<int, (float Strength, int Quests)> defeats = [];
    private int quests;

    /// <summary>Who has evolved last.</summary>
    private int evolved;

    private static KZ_AchievementsTable Feats => KZ_AchievementsTable.Instance;

    public Day Today { get; set; } = new();

    /// <summary>With whom each quest was tried first.</summary>
    public List<KnownCrew> FirstTries { get; } = [];

    public Ledger Ledger => berth.Ledger;

    private KZ_GlobalData Data => berth.Data;

    /// <summary>The next quest of the story; null when it is over.</summary>
    public KZ_QuestInfo? Next => KZ_QuestInfoTable.Instance.questMap.Values.OrderBy(static quest => quest.ID)
        .FirstOrDefault(quest => !Data.CheckQuestClear(quest.ID) && Data.IsPlayable(quest));

    public void Join() => berth.Ask<KZ_ClientNewPlayer>(static request => request.Execute("Ann", 1, ""));

    /// <summary>From login until the strength is used up.</summary>
    public void Sit()
    {
        HashSet<int> known = [.. Data.charData.Select(static one => one.ID)];
        berth.Ask<KZ_ClientEnterGame>(static request => request.Execute());
        berth.Ask<KZ_ClientGetAllChar>(static request => request.Execute());
        berth.Ask<KZ_ClientGetAllEventInfo>(static request => request.Execute(0));
        Feats.downLoadState = berth.Ask<KZ_ClientGetAllAchievement>(static request => request.Execute()) != null;
        TakePresents();
        SellFinds();
        var trader = new Trader(berth);
        if (habits.HasFlag(Habits.Market))
        {
            Shop(trader);
        }
        Today.News.AddRange(trader.GivePresents(mayBuy: habits.HasFlag(Habits.Market)).Select(static one => $"an episode of {Name(one.ID)}"));
        do
        {
            Light();
            Grow();
            MakeRoom();
        }
        while (Choose() is { } quest && Play(quest));
        TakePresents();
        Light();
        Grow();
        Today.News.AddRange(Data.charData.Where(one => Crew.IsPerson(one) && known.Add(one.ID))
            .Select(static one => Name(one.ID)));
    }

    private static string Name(int person) => ST.s(ST.CHAR_NAME + person) is { Length: > 0 } name ? name : $"{person}";

    private void TakePresents()
    {
        berth.Do(new KZ_AchievementState().Recount());
        foreach (KZ_AchievementDefine feat in Feats.normal.Concat(Feats.achEvent).Concat(Feats.CharLimit)
            .Where(static one => one.IsFinished && !one.gain).ToList())
        {
            if (berth.Ask<KZ_ClientGetAchievementReward>(request => request.Execute(feat.id, feat.version)) != null && IsWorthAMention(feat))
            {
                Today.News.Add(feat.subject);
            }
        }
        berth.TakeGifts();
    }

    /// <summary>A title or a lantern to light, not another handful of coins. People are news of their own.</summary>
    private static bool IsWorthAMention(KZ_AchievementDefine feat) => feat.playerTitle > 0 || feat.freeGacha > 0
        || feat.gift.type == KZ_LoginGiftType.GACHA_TICKET;

    /// <summary>First for those who wait to evolve, then for who has been beaten.</summary>
    private void Shop(Trader trader)
    {
        trader.Arrive();
        trader.Fetch(MissingHelp());
        if (Next is { } next && defeats.ContainsKey(next.ID))
        {
            trader.FetchFood();
        }
        trader.BuyLanterns(mayCost: habits.HasFlag(Habits.Lanterns));
    }

    private List<int> MissingHelp()
    {
        List<int> there = [.. Data.charData.Select(static one => one.ID)];
        return [.. Crew.Choose(Data).Where(static one => one.level >= Crew.Design(one).maxLevel)
            .SelectMany(static one => Ways(one).Take(1)).SelectMany(static way => way.stuff).Where(id => id > 0 && !there.Remove(id))];
    }

    /// <summary>Nobody gets into a quest with a full bag. Of what fights use a little store is kept.</summary>
    private void SellFinds()
    {
        foreach (KZ_ItemData item in Data.itemData.ToList())
        {
            int spare = item.count - (Stores * KZ_ItemDataDefine.Instance.Find(item.itemID)?.maxCarry ?? 0);
            if (spare > 0 && Data.GetTotalItemCount() > Data.playerData.itemListLimit / 2)
            {
                berth.Ask<KZ_ClientSellItem>(request => request.Execute(item.itemID, spare));
            }
        }
    }

    /// <summary>A few more bunks, when those who wait for an evolution leave none; without stones some have to go.</summary>
    private void MakeRoom()
    {
        while (Data.charData.Count > Data.playerData.characterListLimit && Data.playerData.totalMagicStone > 0
            && berth.Ask<KZ_ClientAddCharLimit>(static request => request.Execute()) != null)
        {
        }
        if (Data.charData.Count > Data.playerData.characterListLimit && Food().Select(static one => one.UID).ToList() is { Count: > 0 } leaving)
        {
            berth.Ask<KZ_ClientCharSell>(request => request.Execute(leaving));
        }
    }

    /// <summary>Lights what lanterns can be paid for; stones are saved until there are ten at once.</summary>
    private void Light()
    {
        while (Data.freeGacha > 0 && Draw(1, false))
        {
        }
        while (Data.systemItem.gachaTicket > 0 && Draw(1, true))
        {
        }
        while (Data.GetExGachaTicketData(BrightTicket) is { count: > 0 } && Draw(1, false, BrightLanterns))
        {
        }
        while (Data.playerData.totalMagicStone >= Ten && Draw(MostLanterns, false))
        {
        }
        while (Data.playerData.friendPoint >= Friends && berth.Ask<KZ_ClientFriendGacha>(
            request => request.Execute(Math.Min(MostLanterns, Data.playerData.friendPoint / Friends))) != null)
        {
        }
    }

    private bool Draw(int count, bool useTicket, int type = 1) =>
        berth.Ask<KZ_ClientRareGacha>(request => request.Execute(count, useTicket, type)) != null;

    /// <summary>Those who come along eat and evolve, one after the other: a new form begins small, and eats first.</summary>
    private void Grow()
    {
        while (true)
        {
            List<KZ_CharData> crew = Crew.Choose(Data);
            Stand(Formation.Of(crew, isAlone: true, isThoughtOut: true, berth.Game.Random));
            KZ_CharData? small = Data.charData.Find(one =>
                one.UID == evolved && one.level < Crew.Design(one).maxLevel && !crew.Contains(one));
            if (!(small != null ? Feed(small) : crew.Exists(Evolve)) && !crew.OrderBy(Crews.Strength).Any(Feed))
            {
                return;
            }
        }
    }

    private static IEnumerable<KZ_EvolveDefine> Ways(KZ_CharData one) => Enumerable.Range(1, 4)
        .Select(path => KZ_EvolveTable.Instance.dataList.GetValueOrDefault(KZ_EvolveTable.GetKey(one.ID, path)))
        .OfType<KZ_EvolveDefine>();

    private bool Evolve(KZ_CharData one)
    {
        KZ_CharacterDefine design = Crew.Design(one);
        if (one.level < design.maxLevel || KZ_EvolveDefine.Price(design) > Data.playerData.playerMoney)
        {
            return false;
        }
        foreach (KZ_EvolveDefine way in Ways(one))
        {
            int[] places = new int[KZ_EvolveDefine.MaxStuff];
            way.Fill(places, one.UID);
            if (way.stuff.Zip(places).All(static pair => pair.First == 0 || pair.Second != 0))
            {
                evolved = one.UID;
                return berth.Ask<KZ_ClientCharEvo>(request => request.Execute(one.UID, way.path, places)) != null;
            }
        }
        return false;
    }

    private bool Feed(KZ_CharData one)
    {
        KZ_CharacterDefine design = Crew.Design(one);
        if (one.level >= design.maxLevel)
        {
            return false;
        }
        // A starter needs little; a whole table would be wasted on one.
        int most = design.maxLevel <= 10 ? 1 : MostFood;
        int[] food = [.. Food().Where(other => other != one).OrderByDescending(other => Crew.Design(other).element1 == design.element1).Take(most)
            .Select(static other => other.UID)];
        return food.Length > 0 && KZ_CharacterUpgrade.Expense(one.UID, food) <= Data.playerData.playerMoney
            && berth.Ask<KZ_ClientCharComposite>(request => request.Execute(one.UID, food)) != null;
    }

    /// <summary>Who isn't needed: what no evolution of the crew asks for, and duplicates.</summary>
    private IEnumerable<KZ_CharData> Food()
    {
        List<int> kept = [.. Crew.Choose(Data).SelectMany(static one => Ways(one).Take(1)).SelectMany(static way => way.stuff)];
        HashSet<int> known = [];
        return [.. Data.charData.OrderByDescending(one => Data.IsNeeded(one.UID)).ThenByDescending(Crews.Strength)
            .Where(one => Crew.IsPerson(one) ? !known.Add(Crew.Design(one).syncGroup) : !kept.Remove(one.ID))
            .Where(one => !Data.IsNeeded(one.UID))];
    }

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
            berth.Ask<KZ_ClientSetParty>(static request => request.Execute());
        }
    }

    /// <summary>
    /// The story, as long as it can be won; otherwise a feast, or an old quest. What strength is left goes into something smaller.
    /// </summary>
    private KZ_QuestInfo? Choose()
    {
        float strength = Crew.Choose(Data).Sum(Crews.Strength);
        IEnumerable<KZ_QuestInfo> story = KZ_QuestInfoTable.Instance.questMap.Values;
        IEnumerable<KZ_QuestInfo> wishes = Data.eventList.Where(quest => habits.HasFlag(Habits.Feasts) && Data.IsPlayable(quest)).OrderBy(quest => Data.CheckQuestClear(quest.ID))
            .ThenByDescending(static quest => quest.dropChar?.Count).ThenByDescending(static quest => quest.ID)
            .Where(quest => !Data.CheckQuestClear(quest.ID) || quest.dropChar is { Count: > 0 })
            .Concat(story.Where(quest => Data.CheckQuestClear(quest.ID)).OrderByDescending(static quest => quest.ID));
        return wishes.Prepend(Next).OfType<KZ_QuestInfo>()
            .FirstOrDefault(quest => quest.StaminaNow is > 0 and var price && price <= Data.playerData.stamina && IsWorthATry(quest));

        bool IsWorthATry(KZ_QuestInfo quest) => !defeats.TryGetValue(quest.ID, out (float Strength, int Quests) last)
            || strength >= last.Strength * Growth || (quest == Next && quests >= last.Quests + Patience);
    }

    /// <returns>false when the server didn't let the crew in</returns>
    private bool Play(KZ_QuestInfo quest)
    {
        berth.Ask<KZ_ClientGetQuestAssist>(static request => request.Execute());
        Data.curAssist = !quest.IsFriendSupportAllowed() ? null : Data.assistData.FirstOrDefault(
            help => help.data.UID != 0 && Crew.Admits(quest.condition, Crew.Design(help.data.leaderChar)));
        List<KZ_CharData> crew = Crew.Choose(Data, quest.condition);
        float strength = Crew.Choose(Data).Sum(Crews.Strength);
        if (crew.Count == 0)
        {
            defeats[quest.ID] = (strength, quests);
            return true;
        }
        bool isAlone = Data.AssistCharacter is null;
        Formation formation = Formation.Of(
            isAlone ? crew : [.. crew, Data.AssistCharacter!], isAlone, isThoughtOut: true, berth.Game.Random);
        Stand(formation);
        if (berth.Ask<KZ_ClientEnterQuest>(request => request.Execute(quest.ID, 0, quest.buyQuestID, 0, 0, 0)) == null)
        {
            Today.News.Add($"{quest.name}: {berth.Refusal}");
            return false;
        }
        Pack();
        quests++;
        Note(quest, crew);
        Fight fight = FightHall.Run(
            berth.Game, formation.Places, captain: new Captain(Minds.All).Command, roles: (formation.Leader, formation.Assist));
        if (fight.Outcome == FightOutcome.Won)
        {
            Win(quest, fight);
        }
        else
        {
            Today.Lost++;
            defeats[quest.ID] = (strength, quests);
            berth.Ask<KZ_ClientQuestFail>(request => request.Execute(
                quest.ID, KZ_QuestPrediction.Instance.timestamp, 0, 0, 0, Data.timePass, fight.Outcome == FightOutcome.TimeOver));
        }
        return true;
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
        Today.Won++;
        defeats.Remove(quest.ID);
        if (berth.Ask<KZ_ClientCompleteQuest>(request => request.Execute(fight.Report())) == null)
        {
            Today.News.Add($"{quest.name}: {berth.Refusal}");
            return;
        }
        if (!Data.CheckQuestClear(quest.ID) && (quest.stage == 1 || Data.eventList.Contains(quest)))
        {
            Today.News.Add($"\"{quest.name}\"");
        }
        Data.AddClearQuest(quest.ID);
        berth.Do(new KZ_AchievementState().Report(
            static group => KZ_AchievementsCheck.getUpdateByAdd(group, KZ_AchievementType.QUEST, 1),
            static group => KZ_AchievementsCheck.getUpdateByAdd(
                group, KZ_AchievementType.KILL, KZ_QuestPrediction.Instance.EnemyCounts.Values.Sum())));
    }
}
