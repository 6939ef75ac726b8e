namespace Lanterns.App;

/// <content>What there is to learn, and when it is time for it.</content>
public sealed partial class KZ_TutorialClass
{
    /// <summary>After these quests it is time: there is something to feed, somebody new is aboard, and stones are saved.</summary>
    private const int FoodFound = 10112, SomebodyJoined = 10113, StonesSaved = 10114;

    private const int FirstQuest = 10111, FirstIsland = 10115, SecondIsland = 10125, ThirdIsland = 10135, FirstChapter = 10175, HeavyPurse = 20000, FurnaceMeal = 3;

    private const string Characters = "MainButtonBar/02 BasicButton", ListHeading = "SortTitle/TitleButton";

    private static readonly Hint
        TrainingIsHere = new("SecondButtonBar1/02 BasicButton", 1410122, "tutorialphase31"),
        ArmouryIsHere = new("SecondButtonBar1/08 BasicButton", 1410162),
        ShallWe = new("MainButtonBar/03 BasicButton", 1410153),
        LightOneThen = new("MainButtonBar/04 BasicButton", 1410152, Next: ShallWe),
        TheRest = new("MainInfoLayer/CharFull", 1410151, Next: LightOneThen) { Points = false },
        Farewell = new("MainInfoLayer/CharFull", 1410150, "tutorialphase36", TheRest) { Points = false };

    private static readonly Lesson[] Lessons =
    [
        new(NobodyHasSailed, new("MainButtonBar/03 BasicButton", 1410101, "5_GuideStarts101")),
        new(LastQuestWasLost, new(Characters, 1410134), TrainingIsHere),
        new(static () => Upgrade() && Data.giftCount > 0, new("ShortCutLayer/Present", 1410120)),
        new(static () => Upgrade() && ThereIsFood(), new(Characters, 1410121, "tutorialphase30"), TrainingIsHere),
        new(SomebodyStandsBy, new(Characters, 1410118), new("SecondButtonBar1/01 BasicButton", 1410119)),
        new(SomebodyIsReady, new(Characters, 1410111, "tutorialphase22"), new("SecondButtonBar1/03 BasicButton", 1410112, "tutorialphase23")),
        new(Gacha, new("MainButtonBar/04 BasicButton", 1410131, "20_GachaTutorial131")),
        new(FeatsArePaid, new("ShortCutLayer/Achievement", 1410110)),
        new(IsHeart, new(Characters, 1410135, "tutorialphase32"), new("SecondButtonBar1/04 BasicButton", 1410136, "tutorialphase33")),
        new(PurseIsHeavy, new("TopBar/Menu", 1410109), new("SecondButtonBar2/03 BasicButton", 1410129)),
        new(FurnaceWaits, new(Characters, 1410161), ArmouryIsHere),
        new(NobodyIsArmed, new(Characters, 1410165), ArmouryIsHere),
        new(AllIsSaid, Farewell),
    ];

    private static readonly Hint
        ThatWay = new("WeaponMenuLayer/Doors/Door2", 1410164),
        WhatItEats = new("SmeltingLayer/Place/InfoLayer/Slot1", 1410163),
        WhoCarriesIt = new("WeaponMenuLayer/Doors/Door0", 1410166),
        WhoIsReady = new(ListHeading, 1410113, "tutorialphase24") { Points = false },
        Press = new("CharEvolveLayer/Panels/Pay/StartButton", 1410117, "tutorialphase28"),
        WhoHelps = new("CharEvolveLayer/Panels/Slot/Places/Slot0", 1410116, "tutorialphase27", Press),
        WhoTheyWillBe = new("CharEvolveLayer/Panels/Info2/Name", 1410115, "tutorialphase26", WhoHelps),
        WhoTheyAre = new("CharEvolveLayer/Panels/Info/Name", 1410114, "tutorialphase25", WhoTheyWillBe),
        WhoEats = new(ListHeading, 1410123, "13_Synthesize123") { Points = false },
        WhatToFeed = new("CharUpgradeLayer/Panels/Slot/SlotButton", 1410125, "15_Synthesize125"),
        HowFarTheyAre = new("CharUpgradeLayer/Panels/Info/Level", 1410124, "14_Synthesize124", WhatToFeed),
        WhatTastesBest = new(ListHeading, 1410126, "17_Synthesize126") { Points = false },
        Serve = new("CharUpgradeLayer/Panels/Pay/BasicButton", 1410128, "18_SynthesizeStart128"),
        AllAddedUp = new("CharUpgradeLayer/Panels/Info/Level/LevelNext", 1410127, "16_Synthesize127", Serve),
        LightOne = new("GachaExLayer/Button/OnceButton", 1410132, "21_GachaTutorial132"),
        Hopes = new("GachaConfirm/One/Usual/GachaButton", 1410133, "22_GachaTutorial133"),
        AnyOfThem = new(ListHeading, 1410138) { Points = false },
        WhomToVisit = new(ListHeading, 1410137, "tutorialphase34", AnyOfThem) { Points = false },
        TouchIt = new("CharStatusLayer/Status/Charms/HeartLayer", 1410141),
        HowItGrows = new("CharStatusLayer/Status/Charms/HeartLayer", 1410140, Next: TouchIt),
        HowCloseYouAre = new("CharStatusLayer/Status/Charms/HeartLayer", 1410139, Next: HowItGrows),
        GiveThem = new("HeartItemLayer/Foot/Heading", 1410142) { Points = false };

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
