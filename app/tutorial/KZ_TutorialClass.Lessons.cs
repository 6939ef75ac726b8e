namespace Lanterns.App;

/// <content>What there is to learn, and when it is time for it.</content>
public sealed partial class KZ_TutorialClass
{
    private const int SomebodyJoined = 10113, SecondIsland = 10125, ThirdIsland = 10135, FirstChapter = 10175, SecondChapter = 10236;

    private const int HeavyPurse = 20000, FurnaceMeal = 3, LanternStones = 5, CheapLanternStones = 3;

    /// <summary>What the three of the first evening become.</summary>
    private static readonly int[] SecondForms = [2, 6, 10];

    private static readonly Hint
        TheIslandsAreThere = new("HomeEntryQuest2", 1410102, "6_GuideClickRealm102"),
        Hello = new("HomeEntryQuest", 1410101, "5_GuideStarts101", TheIslandsAreThere) { InPerson = true },
        EvolutionIsHere = new("HomeEvolve2", 1410112, "tutorialphase23"),
        TrainingIsHere = new("HomeUpgrade2", 1410122, "tutorialphase31"),
        LanternsHang = new("HomeGacha", 1410131, "20_GachaTutorial131"),
        LetUsVisit = new("HomeHeart2", 1410136, "tutorialphase33"),
        ArmouryIsHere = new("HomeWeapon2", 1410162) { ByDay = true },
        ShallWe = new("Heart2Des3", 1410153) { InPerson = true, Leads = static () => Heart2End(Heart2EndCallback) },
        LightOneThen = new("Heart2Des2", 1410152, Next: ShallWe) { InPerson = true },
        TheRest = new("Heart2Des1", 1410151, Next: LightOneThen) { InPerson = true },
        Farewell = new("Heart2Des0", 1410150, "tutorialphase36", TheRest) { InPerson = true };

    /// <summary>From the first fight on, one after another.</summary>
    private static readonly Lesson[] FirstLessons =
    [
        new(Quest, Hello, TheIslandsAreThere),
        new(static () => Evolve() && Pupil != null, new("HomeEvolve", 1410111, "tutorialphase22"), EvolutionIsHere),
        new(static () => Upgrade() && ThereIsFood() && Hungriest != null, new("HomeUpgrade", 1410121, "tutorialphase30"), TrainingIsHere),
        new(static () => Gacha() && CanLight(), LanternsHang, LanternsHang),
        new(static () => !Gacha() && IsHeart() && HasPresent(), new("HomeHeart", 1410135, "tutorialphase32"), LetUsVisit),
        new(AllIsSaid, Farewell),
    ];

    /// <summary>What can wait for a quiet evening.</summary>
    private static readonly Lesson[] LaterLessons =
    [
        new(static () => LastQuestWasLost() && ThereIsFood(), new("HomeUpgrade", 1410134) { ByDay = true }, TrainingIsHere with { ByDay = true }),
        new(static () => LastQuestWasLost() && !ThereIsFood(), new("HomeDrill", 1410130)
        {
            ByDay = true,
            Leads = KZ_MainButtonBarClass.ToDrill,
        }),
        new(SomebodyStillWaits, new("HomeEvolve", 1410111) { ByDay = true }, EvolutionIsHere with { ByDay = true }),
        new(PresentsWait, new("HomePresent", 1410120) { ByDay = true }) { IsOnce = true },
        new(SomebodyStandsBy, new("HomeParty", 1410118) { ByDay = true }, new("HomeParty2", 1410119) { ByDay = true }),
        new(FeatsArePaid, new("HomeAchievement", 1410110) { ByDay = true }) { IsOnce = true },
        new(PurseIsHeavy, new("HomeMarket", 1410109) { ByDay = true }, new("HomeMarket2", 1410129) { ByDay = true }) { IsOnce = true },
        new(FurnaceWaits, new("HomeWeapon", 1410161) { ByDay = true }, ArmouryIsHere),
        new(NobodyIsArmed, new("HomeWeapon", 1410165) { ByDay = true }, ArmouryIsHere),
    ];

    private static readonly Hint
        SetTheCourse = new("QuestChapter2", 1410104, "8_QuestChapterSelect104"),
        ThisIsTheSky = new("QuestChapter", 1410103, "7_BattleSelectChapter103", SetTheCourse),
        ThatIsland = new("QuestZone", 1410105, "9_SelectZone105"),
        ThatQuest = new("QuestStage", 1410106, "10_SelectStage106"),
        WhoComesAlong = new("QuestAssist", 1410107, "11_SelectAssist107")
        {
            Targets = static () => [KZ_AssistsClass.instance?.Node.FindDeep("Player", active: true)],
        },
        SetSail = new("QuestStart", 1410108, "12_StartBattle108"),
        WhoIsReady = new("EvolveTarget", 1410113, "tutorialphase24")
        {
            Speaker = static () => Pupil?.UID ?? 0,
            Targets = static () => [KZ_CharacterListEvolveClass.instance?.CellOf(Pupil?.UID ?? 0)],
        },
        Press = new("EvolveDsc4", 1410117, "tutorialphase28"),
        WhoHelps = new("EvolveDsc3", 1410116, "tutorialphase27", Press),
        WhoTheyWillBe = new("EvolveDsc2", 1410115, "tutorialphase26", WhoHelps),
        WhoTheyAre = new("EvolveDsc1", 1410114, "tutorialphase25", WhoTheyWillBe),
        WhoEats = new("UpgradeTarget", 1410123, "13_Synthesize123")
        {
            Targets = static () => [KZ_CharacterListUpgradeClass.instance?.CellOf(Hungriest?.UID ?? 0)],
        },
        WhatToFeed = new("UpgradeDsc2", 1410125, "15_Synthesize125"),
        HowFarTheyAre = new("UpgradeDsc1", 1410124, "14_Synthesize124", WhatToFeed),
        WhatTastesBest = new("UpgradeStuff", 1410126, "17_Synthesize126") { Targets = static () => [NextBite] },
        ThatWillDo = WhatTastesBest with { Words = 1410144, Event = "" },
        Serve = new("UpgradeDsc4", 1410128, "18_SynthesizeStart128"),
        AllAddedUp = new("UpgradeDsc3", 1410127, "16_Synthesize127", Serve),
        LightOne = new("GachaNew", 1410132, "21_GachaTutorial132"),
        Hopes = new("GachaConfirmNew", 1410133, "22_GachaTutorial133"),
        AnyOfThem = new("HeartDes1", 1410138) { Targets = static () => Everybody },
        WhomToVisit = new("HeartDes0", 1410137, "tutorialphase34", AnyOfThem) { Targets = static () => Everybody },
        TouchIt = new("HeartDes4", 1410141),
        HowItGrows = new("HeartDes3", 1410140, Next: TouchIt),
        HowCloseYouAre = new("HeartDes2", 1410139, Next: HowItGrows),
        GiveThem = new("HeartDes5", 1410142)
        {
            Targets = static () => [KZ_CharHeartItemClass.instance?.Node.FindDeep("Gift", active: true)],
        },
        TheyWantToTalk = new("HeartStory", 1410143),
        ThatWay = new("Smelting", 1410164) { ByDay = true },
        WhatItEats = new("SmeltingSlot", 1410163) { ByDay = true },
        WhoCarriesIt = new("WeaponList", 1410166) { ByDay = true };

    /// <summary>Who can evolve now: at the highest level, with all who help and the money for it.</summary>
    private static KZ_CharData? Pupil => Data.charData.Find(static one =>
    {
        KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(one.ID);
        return one.level >= design.maxLevel && !Data.CheckExploreCharUID(one.UID)
            && KZ_EvolveDefine.Price(design) <= Data.playerData.playerMoney
            && KZ_EvolveTable.Instance.dataList.TryGetValue(KZ_EvolveTable.GetKey(one.ID, 1), out KZ_EvolveDefine? recipe)
            && recipe.HasAll(one.UID);
    });

    /// <summary>Whom to feed: somebody of the party whose colour the food has, and of those the rarest.</summary>
    private static KZ_CharData? Hungriest
    {
        get
        {
            int[] party = Data.partyData.ElementAtOrDefault(Data.curParty)?.charUID ?? [];
            KZ_Element[] food = [.. Food.Select(static one => DesignOf(one).element1)];
            return party.Select(Data.FindCharByUID).OfType<KZ_CharData>().Where(static one => one.level < DesignOf(one).maxLevel)
                .OrderByDescending(one => food.Count(element => element == DesignOf(one).element1))
                .ThenByDescending(static one => DesignOf(one).rare).FirstOrDefault();
        }
    }

    /// <summary>Somebody to feed who isn't chosen yet; then the way on.</summary>
    private static Node? NextBite => KZ_CharacterListUpgradeClass.instance is not { } list ? null
        : IsMealReady(list.charUIDMultiSelected) ? list.Node.Find("CharListBottomBar/Confirm/OkButton")
        : list.CellOf(Food.First(one => !list.charUIDMultiSelected.Contains(one.UID)).UID);

    private static IEnumerable<Node?> Everybody =>
        Data.charData.Select(static one => KZ_CharacterListMainClass.instance?.CellOf(one.UID));

    private static IEnumerable<KZ_CharData> Food
    {
        get
        {
            HashSet<int> awaited = Data.FindAwaitedHelp();
            return Data.charData.Where(one => DesignOf(one).spCard != 0 && !Data.IsNeeded(one.UID) && !awaited.Contains(one.UID));
        }
    }

    private static bool IsMealReady(int[] uids) => Food.All(one => uids.Contains(one.UID))
        || (Data.FindCharByUID(Data.CharUIDSelect) is { } eater && KZ_CharacterUpgrade.IsEnough(eater, uids));

    private static bool IsNewcomer => !Data.CheckQuestClear(FirstChapter);

    private static bool IsPending(int lesson) => !Data.CheckQuestClear(lesson);

    private static KZ_CharacterDefine DesignOf(KZ_CharData one) => KZ_CharacterTable.Instance.GetCharDefine(one.ID);

    /// <summary>Nearly always because somebody was left hungry, in the first chapter of the story and at the first feasts.</summary>
    private static bool LastQuestWasLost() => !Data.CheckQuestClear(Data.LastQuest)
        && ((IsNewcomer && KZ_QuestInfoTable.Instance.questMap.ContainsKey(Data.LastQuest))
            || (!Data.CheckQuestClear(SecondChapter) && Data.eventList.Exists(static quest => quest.ID == Data.LastQuest)));

    /// <summary>The game may have ended between the lesson and the deed.</summary>
    private static bool SomebodyStillWaits() => IsNewcomer && Pupil != null && !Array.Exists(SecondForms, Data.FindCharGain);

    /// <summary>On the first two islands, while nobody knows yet what comes in parcels.</summary>
    private static bool PresentsWait() => !Data.CheckQuestClear(SecondIsland) && Data.giftCount > 0;

    /// <summary>Whoever has joined fights only once there is a place for them.</summary>
    private static bool SomebodyStandsBy()
    {
        int[] party = Data.partyData.ElementAtOrDefault(Data.curParty)?.charUID ?? [];
        return IsNewcomer && Data.CheckQuestClear(SomebodyJoined) && party.Count(static uid => uid > 0) < KZ_Define.MAX_PARTY_MEMBER
            && Data.charData.Exists(one => !party.Contains(one.UID) && DesignOf(one).spCard == 0);
    }

    private static bool CanLight() => Data.charData.Count <= Data.playerData.characterListLimit
        && (Data.freeGacha > 0 || Data.playerData.totalMagicStone >= (Data.dailyFirstGacha ? CheapLanternStones : LanternStones));

    private static bool HasPresent() => KZ_CharHeartItemClass.Presents.Any();

    /// <summary>Said on the second island, as long as somebody has nothing but medals to show for their feats.</summary>
    private static bool FeatsArePaid() =>
        Data.CheckQuestClear(KZ_Define.FIRST_ISLAND) && !Data.CheckQuestClear(SecondIsland) && AchievementPages.HasReward;

    /// <summary>Said on the third island: by then there is more than feasts and evolutions cost.</summary>
    private static bool PurseIsHeavy() =>
        Data.CheckQuestClear(SecondIsland) && !Data.CheckQuestClear(ThirdIsland) && Data.playerData.playerMoney > HeavyPurse;

    /// <summary>It has never been served, and there is enough for a meal.</summary>
    private static bool FurnaceWaits() => Data.smeltingEnabled && Data.playerData.smeltingExp == 0
        && Data.exGachaTicket.Where(static thing => JX_SmeltingItemTable.Instance.itemList.GetValueOrDefault(thing.itemID)?.smeltGrade > 0)
            .Sum(static thing => thing.count) >= FurnaceMeal;

    private static bool NobodyIsArmed() => Data.charWeaponEnabled && Data.weaponData.Count > 0
        && Data.charData.TrueForAll(static one => Array.TrueForAll(one.weaponSlot, static weapon => weapon == 0));

    private static bool AllIsSaid() => Data.charDramaEnabled && IsPending(KZ_Define.TUTORIAL_HEART2) && !IsPending(KZ_Define.TUTORIAL_HEART);
}
