namespace Lanterns.App;

/// <content>What there is to learn, and when it is time for it.</content>
public sealed partial class KZ_TutorialClass
{
    /// <summary>After these quests it is time: there is something to feed, somebody new is aboard, and stones are saved.</summary>
    private const int FoodFound = 10112, SomebodyJoined = 10113, StonesSaved = 10114;

    private const int FirstQuest = 10111, FirstIsland = 10115, SecondIsland = 10125, ThirdIsland = 10135, FirstChapter = 10175, HeavyPurse = 20000, FurnaceMeal = 3;

    private static readonly Hint
        TrainingIsHere = new("HomeUpgrade2", 1410122, "tutorialphase31"),
        ArmouryIsHere = new("HomeWeapon2", 1410162),
        ShallWe = new("Heart2Des3", 1410153),
        LightOneThen = new("Heart2Des2", 1410152, Next: ShallWe),
        TheRest = new("Heart2Des1", 1410151, Next: LightOneThen),
        Farewell = new("Heart2Des0", 1410150, "tutorialphase36", TheRest);

    private static readonly Lesson[] Lessons =
    [
        new(NobodyHasSailed, new("HomeEntryQuest", 1410101, "5_GuideStarts101")),
        new(LastQuestWasLost, new("HomeUpgrade", 1410134), TrainingIsHere),
        new(static () => Upgrade() && Data.giftCount > 0, new("HomePresent", 1410120)),
        new(static () => Upgrade() && ThereIsFood(), new("HomeUpgrade", 1410121, "tutorialphase30"), TrainingIsHere),
        new(SomebodyStandsBy, new("HomeParty", 1410118), new("HomeParty2", 1410119)),
        new(SomebodyIsReady, new("HomeEvolve", 1410111, "tutorialphase22"), new("HomeEvolve2", 1410112, "tutorialphase23")),
        new(Gacha, new("HomeGacha", 1410131, "20_GachaTutorial131")),
        new(FeatsArePaid, new("HomeAchievement", 1410110)),
        new(IsHeart, new("HomeHeart", 1410135, "tutorialphase32"), new("HomeHeart2", 1410136, "tutorialphase33")),
        new(PurseIsHeavy, new("HomeMarket", 1410109), new("HomeMarket2", 1410129)),
        new(FurnaceWaits, new("HomeWeapon", 1410161), ArmouryIsHere),
        new(NobodyIsArmed, new("HomeWeapon", 1410165), ArmouryIsHere),
        new(AllIsSaid, Farewell),
    ];

    private static readonly Hint
        ThatWay = new("Smelting", 1410164),
        WhatItEats = new("SmeltingSlot", 1410163),
        WhoCarriesIt = new("WeaponList", 1410166),
        WhoIsReady = new("EvolveTarget", 1410113, "tutorialphase24"),
        Press = new("EvolveDsc4", 1410117, "tutorialphase28"),
        WhoHelps = new("EvolveDsc3", 1410116, "tutorialphase27", Press),
        WhoTheyWillBe = new("EvolveDsc2", 1410115, "tutorialphase26", WhoHelps),
        WhoTheyAre = new("EvolveDsc1", 1410114, "tutorialphase25", WhoTheyWillBe),
        WhoEats = new("UpgradeTarget", 1410123, "13_Synthesize123"),
        WhatToFeed = new("UpgradeDsc2", 1410125, "15_Synthesize125"),
        HowFarTheyAre = new("UpgradeDsc1", 1410124, "14_Synthesize124", WhatToFeed),
        WhatTastesBest = new("UpgradeStuff", 1410126, "17_Synthesize126"),
        Serve = new("UpgradeDsc4", 1410128, "18_SynthesizeStart128"),
        AllAddedUp = new("UpgradeDsc3", 1410127, "16_Synthesize127", Serve),
        LightOne = new("GachaNew", 1410132, "21_GachaTutorial132"),
        Hopes = new("GachaConfirmNew", 1410133, "22_GachaTutorial133"),
        AnyOfThem = new("HeartDes1", 1410138),
        WhomToVisit = new("HeartDes0", 1410137, "tutorialphase34", AnyOfThem),
        TouchIt = new("HeartDes4", 1410141),
        HowItGrows = new("HeartDes3", 1410140, Next: TouchIt),
        HowCloseYouAre = new("HeartDes2", 1410139, Next: HowItGrows),
        GiveThem = new("HeartDes5", 1410142);

    private static bool IsPending(int lesson, int since) => !Data.CheckQuestClear(lesson) && Data.CheckQuestClear(since);

    /// <summary>Whoever has seen a chapter through knows the ship.</summary>
    private static bool IsNewcomer => !Data.CheckQuestClear(FirstChapter);

    private static bool NobodyHasSailed() => !Data.CheckQuestClear(FirstQuest);

    /// <summary>In the first chapter nearly always because somebody was left hungry.</summary>
    private static bool LastQuestWasLost() => IsNewcomer && !Data.CheckQuestClear(Data.LastQuest)
        && KZ_QuestInfoTable.Instance.questMap.ContainsKey(Data.LastQuest) && ThereIsFood();

    /// <summary>Whoever has joined fights only once there is a place for them.</summary>
    private static bool SomebodyStandsBy()
    {
        int[] party = Data.partyData.ElementAtOrDefault(Data.curParty)?.charUID ?? [];
        return IsNewcomer && Data.CheckQuestClear(SomebodyJoined) && party.Count(static uid => uid > 0) < KZ_Define.MAX_PARTY_MEMBER
            && Data.charData.Exists(one => !party.Contains(one.UID) && !IsFood(one));
    }

    private static bool ThereIsFood() => Data.charData.Exists(IsFood);

    private static bool IsFood(KZ_CharData one) => KZ_CharacterTable.Instance.GetCharDefine(one.ID).spCard != 0;

    /// <summary>Said on the second island, as long as somebody has nothing but medals to show for their feats.</summary>
    private static bool FeatsArePaid() =>
        Data.CheckQuestClear(FirstIsland) && !Data.CheckQuestClear(SecondIsland) && AchievementPages.HasReward;

    /// <summary>Said on the third island: by then there is more than feasts and evolutions cost.</summary>
    private static bool PurseIsHeavy() =>
        Data.CheckQuestClear(SecondIsland) && !Data.CheckQuestClear(ThirdIsland) && Data.playerData.playerMoney > HeavyPurse;

    /// <summary>It has never been served, and there is enough for a meal.</summary>
    private static bool FurnaceWaits() => Data.smeltingEnabled && Data.playerData.smeltingExp == 0
        && Data.exGachaTicket.Where(static thing => JX_SmeltingItemTable.Instance.itemList.GetValueOrDefault(thing.itemID)?.smeltGrade > 0)
            .Sum(static thing => thing.count) >= FurnaceMeal;

    private static bool NobodyIsArmed() => Data.charWeaponEnabled && Data.weaponData.Count > 0
        && Data.charData.TrueForAll(static one => Array.TrueForAll(one.weaponSlot, static weapon => weapon == 0));

    /// <summary>Nobody has to hear this while there is more to learn.</summary>
    private static bool AllIsSaid() => IsPending(KZ_Define.TUTORIAL_HEART2, ThirdIsland)
        && Data.CheckQuestClear(KZ_Define.TUTORIAL_HEART) && !Evolve() && !Upgrade() && !Gacha();

    /// <summary>At the highest level, with all who help and the money for it.</summary>
    private static bool SomebodyIsReady() => Evolve() && Data.charData.Exists(static one =>
    {
        KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(one.ID);
        return one.level >= design.maxLevel && KZ_EvolveDefine.Price(design) <= Data.playerData.playerMoney
            && KZ_EvolveTable.Instance.dataList.TryGetValue(KZ_EvolveTable.GetKey(one.ID, 1), out KZ_EvolveDefine? recipe)
            && recipe.HasAll(one.UID);
    });
}
