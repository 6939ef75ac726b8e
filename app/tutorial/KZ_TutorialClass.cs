namespace Lanterns.App;

/// <summary>
/// Somebody of the crew shows a new captain what wasn't tried yet, once the first quests are behind them. They point at a button
/// and say a line or two, and hold nobody: whatever else is touched goes its own way. Who has done it hears no more of it.
/// </summary>
public sealed class KZ_TutorialClass : Window<KZ_TutorialClass>, IWindow
{
    /// <summary>After these quests it is time: there is something to feed, somebody new is aboard, and stones are saved.</summary>
    private const int FoodFound = 10112, SomebodyJoined = 10113, StonesSaved = 10114;

    private const int FirstIsland = 10115, SecondIsland = 10125;

    private const string Characters = "MainButtonBar/02 BasicButton", ListHeading = "SortTitle/TitleButton";

    private static readonly Lesson[] Lessons =
    [
        new(static () => Upgrade() && Data.giftCount > 0, new("ShortCutLayer/Present", 1410120)),
        new(Upgrade, new(Characters, 1410121, "tutorialphase30"), new("SecondButtonBar1/02 BasicButton", 1410122, "tutorialphase31")),
        new(SomebodyStandsBy, new(Characters, 1410118), new("SecondButtonBar1/01 BasicButton", 1410119)),
        new(Gacha, new("MainButtonBar/04 BasicButton", 1410131, "20_GachaTutorial131")),
        new(FeatsArePaid, new("ShortCutLayer/Achievement", 1410110)),
    ];

    private static readonly Hint
        WhoEats = new(ListHeading, 1410123, "13_Synthesize123") { Points = false },
        WhatToFeed = new("CharUpgradeLayer/Panels/Slot/SlotButton", 1410125, "15_Synthesize125"),
        HowFarTheyAre = new("CharUpgradeLayer/Panels/Info/Level", 1410124, "14_Synthesize124", WhatToFeed),
        WhatTastesBest = new(ListHeading, 1410126, "17_Synthesize126") { Points = false },
        Serve = new("CharUpgradeLayer/Panels/Pay/BasicButton", 1410128, "18_SynthesizeStart128"),
        AllAddedUp = new("CharUpgradeLayer/Panels/Info/Level/LevelNext", 1410127, "16_Synthesize127", Serve),
        LightOne = new("GachaExLayer/Button/OnceButton", 1410132, "21_GachaTutorial132"),
        Hopes = new("GachaConfirm/One/Usual/GachaButton", 1410133, "22_GachaTutorial133");

    [Child("Finger")] private readonly Node finger = null!;
    [Child("Bubble")] private readonly TutorialBubble bubble = null!;

    private Hint? hint;
    private Node? target;

    public static string Layout => "TutorialLayer";

    /// <summary>Somebody waits at home to say what they haven't said yet.</summary>
    public static bool IsAwaited => Array.Exists(Lessons, static lesson => lesson.IsDue() && !Heard.Contains(lesson));

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static HeardLessons Heard => Game.Own<HeardLessons>();

    /// <summary>Nobody has been fed yet.</summary>
    public static bool Upgrade() => IsPending(KZ_Define.TUTORIAL_UPGRADE, FoodFound);

    /// <summary>No lantern has been lit yet.</summary>
    public static bool Gacha() => IsPending(KZ_Define.TUTORIAL_GACHA, StonesSaved);

    /// <param name="step">0: home is shown, 1: the bar with the crew's buttons is open</param>
    public static void Home(int step)
    {
        if (step > 0)
        {
            Say(Heard.FindLast(static lesson => lesson.IsDue())?.Button);
        }
        else if (Array.Find(Lessons, static lesson => lesson.IsDue() && !Heard.Contains(lesson)) is { } lesson)
        {
            Heard.Add(lesson);
            Say(lesson.Room);
        }
    }

    /// <param name="step">0: the list asks who eats, 1: somebody was chosen, 2: the food too, 3: the list asks for it</param>
    public static void Upgrade(int step) => Say(!Upgrade() ? null : step switch
    {
        0 => WhoEats,
        1 => HowFarTheyAre,
        2 => Data.CharUIDsSelect[0] == 0 ? WhatToFeed : AllAddedUp,
        _ => WhatTastesBest,
    });

    /// <param name="step">0: the lanterns hang there, 1: the game asks whether one shall be lit</param>
    public static void Gacha(int step) => Say(!Gacha() ? null : step == 0 ? LightOne : Hopes);

    public static void UpgradeEnd() => End(Upgrade(), KZ_Define.TUTORIAL_UPGRADE, "19_SynthesizeEnded");

    public static void GachaEnd() => End(Gacha(), KZ_Define.TUTORIAL_GACHA, "23_GachaTutorialEnd");

    /// <summary>The player has gone elsewhere, or heard enough.</summary>
    public static void CloseAllLayer()
    {
        if (instance is { } open)
        {
            (open.hint, open.target) = (null, null);
            open.finger.Active = open.bubble.Node.Active = false;
        }
    }

    /// <summary>On to what there is still to say about it.</summary>
    public void Next() => Say(hint?.Next);

    /// <summary>What is pointed at may still be on its way; when it goes, so does the finger.</summary>
    protected override void OnLateFrame()
    {
        if (hint == null)
        {
            return;
        }
        target ??= Find(hint.Target);
        bool isSeen = target is { IsActiveInTree: true };
        (finger.Active, bubble.Node.Active) = (isSeen && hint.Points, isSeen);
        if (isSeen)
        {
            Vector3 place = Node.FromWorld(target!.WorldPosition);
            finger.Position = place with { Z = finger.Z };
            if (hint.Points)
            {
                bubble.PointAt(place);
            }
            else
            {
                bubble.Cover(place);
            }
        }
    }

    private static bool IsPending(int lesson, int since) => !Data.CheckQuestClear(lesson) && Data.CheckQuestClear(since);

    /// <summary>Whoever has joined fights only once there is a place for them.</summary>
    private static bool SomebodyStandsBy()
    {
        int[] party = Data.partyData[0].charUID;
        return Data.CheckQuestClear(SomebodyJoined) && party.Count(static uid => uid > 0) < KZ_Define.MAX_PARTY_MEMBER
            && Data.charData.Exists(one => !party.Contains(one.UID) && KZ_CharacterTable.Instance.GetCharDefine(one.ID).spCard == 0);
    }

    /// <summary>Said on the second island, as long as somebody has nothing but medals to show for their feats.</summary>
    private static bool FeatsArePaid() =>
        Data.CheckQuestClear(FirstIsland) && !Data.CheckQuestClear(SecondIsland) && AchievementPages.HasReward;

    private static void Say(Hint? hint)
    {
        CloseAllLayer();
        if (hint != null && CreateUI() is { } layer)
        {
            layer.hint = hint;
            layer.bubble.Say(hint);
            layer.Node.Active = true;
            if (hint.Event.Length > 0)
            {
                KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, hint.Event);
            }
        }
    }

    /// <summary>The player has done it. Should the server miss that, the lesson comes again after the next login.</summary>
    private static void End(bool isPending, int lesson, string name)
    {
        if (isPending && CreateUI() is { } layer)
        {
            KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, name);
            Data.AddClearQuest(lesson);
            CloseAllLayer();
            layer.StartTask(new Ask<KZ_ClientSetTutorialFlag>(request => request.Execute(lesson)) { IsQuiet = true }.Run());
        }
    }

    private Node? Find(string path)
    {
        int slash = path.IndexOf('/');
        return Game.World.Find(path[..slash])?.Find(path.AsSpan(slash + 1));
    }
}
