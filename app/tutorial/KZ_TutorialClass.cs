namespace Lanterns.App;

/// <summary>
/// One guide for new captains, who decides what is said when. The first lessons come one after another, at night: what has to be
/// done is lit by a match, and nothing else can be touched. What can wait is said by day, and holds nobody. A lesson that can't be
/// done now is left out until it can, and whoever has done it hears no more of it.
/// </summary>
public sealed partial class KZ_TutorialClass : Window<KZ_TutorialClass>, IWindow
{
    private readonly List<TutorialLayer> layers = [];

    private Hint? hint;
    private HintPart? part;

    /// <summary>Made for the first lesson: later there is no more need of them.</summary>
    private LitPlace? night;
    private TutorialGuide? guide;

    public static string Layout => "Tutorial1Layer";

    public static string Anchor => "Anchor (LowerCenter)";

    /// <summary>Somebody waits at home to say what they haven't said yet.</summary>
    public static bool IsAwaited => NextLesson() != null;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static HeardLessons Heard => Game.Own<HeardLessons>();

    /// <summary>Nobody has fought yet.</summary>
    public static bool Quest() => IsPending(KZ_Define.TUTORIAL_QUEST_ENTRY);

    /// <summary>Nobody has evolved yet.</summary>
    public static bool Evolve() => IsPending(KZ_Define.TUTORIAL_EVOLVE);

    /// <summary>Nobody has been fed yet.</summary>
    public static bool Upgrade() => IsPending(KZ_Define.TUTORIAL_UPGRADE);

    /// <summary>No lantern has been lit yet.</summary>
    public static bool Gacha() => IsPending(KZ_Define.TUTORIAL_GACHA);

    /// <summary>Nobody has been given a present yet.</summary>
    public static bool IsHeart() => Data.charHeartEnabled && IsPending(KZ_Define.TUTORIAL_HEART);

    /// <summary>There is still a first lesson that can be done. What would distract from it waits so long.</summary>
    public static bool IsTutorial() => Array.Exists(FirstLessons, static lesson => lesson.IsDue());

    /// <summary>Somebody is aboard to be eaten whom nobody needs.</summary>
    public static bool ThereIsFood() => Food.Any();

    /// <summary>Says what comes next while there is still a first lesson; whatever else would be told then has to wait.</summary>
    public static bool GoesFirst()
    {
        bool isTutorial = IsTutorial();
        if (isTutorial)
        {
            Home(0);
        }
        return isTutorial;
    }

    /// <param name="step">0: home is shown, or somebody has just learned something; 1: a bar with further buttons is open</param>
    public static void Home(int step)
    {
        if (step == 0 && NextLesson() is { } lesson)
        {
            // Nobody says hello twice.
            Say(FromHere(Heard.Remove(lesson) && lesson.Screen.InPerson ? lesson.Button ?? lesson.Screen : lesson.Screen));
            Heard.Add(lesson);
        }
        else if (step > 0)
        {
            Say(FromHere(Heard.FindLast(static lesson => lesson.IsDue())?.Button));
        }
    }

    /// <param name="step">0: the worlds, 1: a chapter's islands, 2: the quests of one, 3: who could help, 4: the party, 5: it sails</param>
    public static void Quest(int step) => Say(!Quest() ? null : step switch
    {
        0 => ThisIsTheSky,
        1 => ThatIsland,
        2 => ThatQuest,
        3 => WhoComesAlong,
        4 => SetSail,
        _ => null,
    });

    /// <param name="step">0: the list asks who evolves, 1: somebody was chosen</param>
    public static void Evolve(int step) => Say(!Evolve() || Pupil == null ? null : step == 0 ? WhoIsReady : WhoTheyAre);

    /// <param name="step">0: the list asks who eats, 1: somebody was chosen, 2: the food too, 3: the list asks for it</param>
    public static void Upgrade(int step) => Say(!Upgrade() || !ThereIsFood() ? null : step switch
    {
        0 => WhoEats,
        1 => HowFarTheyAre,
        2 => Data.CharUIDSelect == 0 ? HowFarTheyAre : Data.CharUIDsSelect[0] == 0 ? WhatToFeed : AllAddedUp,
        _ => WhatTastesBest,
    });

    /// <summary>Once there is enough food, or no more, it is about the button, and no longer about who tastes best.</summary>
    public static void FoodChosen(int[] uids)
    {
        if (instance?.hint == WhatTastesBest && IsMealReady(uids))
        {
            Say(ThatWillDo);
        }
    }

    /// <param name="step">0: the lanterns hang there, 1: the game asks whether to light one</param>
    public static void Gacha(int step) => Say(!Gacha() || !CanLight() ? null : step == 0 ? LightOne : Hopes);

    /// <param name="step">0: everybody is there, 1: somebody was visited, 2: the presents are on the table, 3: one was given</param>
    public static void Heart(int step)
    {
        if (step == 3)
        {
            Say(IsTutorial() ? TheyWantToTalk : null);
        }
        // Whoever comes out of a lantern is looked at first, and visited later.
        else if (!Gacha() && IsHeart() && KZ_CharacterListMainClass.instance != null)
        {
            Say(!HasPresent() ? null : step switch { 0 => WhomToVisit, 1 => HowCloseYouAre, _ => GiveThem });
        }
    }

    /// <param name="step">0: the armoury is open, 1: the furnace asks for something</param>
    public static void Weapons(int step) => Say(
        FurnaceWaits() ? step == 0 ? ThatWay : WhatItEats : step == 0 && NobodyIsArmed() ? WhoCarriesIt : null);

    /// <summary>The player has gone elsewhere, or heard enough.</summary>
    public static void CloseAllLayer() => Say(null);

    /// <summary>On to what there is still to say about it. By day the last word can be touched away, too.</summary>
    public void Next()
    {
        if (hint?.Leads is { } lead)
        {
            lead();
        }
        else if (hint?.Next != null || !IsNight(hint))
        {
            Say(hint?.Next);
        }
        else
        {
            Nod();
        }
    }

    /// <summary>The middle and the upper layer come along with the lower one, which carries it.</summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        layers.Add(Node.Get<TutorialLayer>()!);
        foreach ((string layout, string anchor) in new[] { ("Tutorial2Layer", "Anchor (MiddleCenter)"), ("Tutorial3Layer", "Anchor (UpperCenter)") })
        {
            if (Game.Layouts.Make("UIPrefabs/" + layout, Game.World.Find(anchor) ?? Game.World.SceneRoot)?.Get<TutorialLayer>() is { } layer)
            {
                layers.Add(layer);
            }
        }
    }

    /// <summary>Whoever has closed the bar with the button again is shown the way there once more.</summary>
    protected override void OnFrame()
    {
        if (IsNight(hint) && part?.IsSeen == false && Heard.LastOrDefault() is { Screen.InPerson: false } lesson
            && lesson.Button == hint && lesson.Screen != hint)
        {
            Say(lesson.Screen);
        }
        if (hint != null && part is { IsSeen: true } && Game.Finger.Clicked is { } clicked && clicked.Node == part.Subject)
        {
            Follow(hint);
        }
    }

    /// <summary>The player does what the guide says.</summary>
    private static void Follow(Hint hint)
    {
        if (Heard.Find(lesson => lesson.IsOnce && (lesson.Button ?? lesson.Screen) == hint) is { } lesson
            && Data.hintsFollowed.Add(lesson.Screen.Words))
        {
            Data.Save();
        }
    }

    /// <summary>On the right screen, the hint points to what to do there, as the screen's own button leads nowhere now.</summary>
    private static Hint? FromHere(Hint? hint) =>
        hint == LanternsHang && KZ_GachaMainExClass.instance != null ? LightOne
        : hint == TheIslandsAreThere && KZ_BattleListClass.instance != null ? ThisIsTheSky
        : hint;

    /// <summary>What is to be said at home: first lessons again and again, the rest once an evening.</summary>
    private static Lesson? NextLesson() => Array.Find(FirstLessons, static lesson => lesson.IsDue())
        ?? Array.Find(LaterLessons, static lesson => lesson.IsDue() && !Heard.Contains(lesson) && !IsKnown(lesson));

    private static bool IsKnown(Lesson lesson) => lesson.IsOnce && Data.hintsFollowed.Contains(lesson.Screen.Words);

    /// <summary>Whoever has heard the last words is a captain like others.</summary>
    private static bool IsNight(Hint? hint) => hint is { ByDay: false } && IsPending(KZ_Define.TUTORIAL_HEART2);

    /// <param name="hint">null for silence</param>
    private static void Say(Hint? hint)
    {
        if (hint != null)
        {
            CreateUI();
        }
        instance?.Show(hint);
        if (hint is { Event.Length: > 0 })
        {
            KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, hint.Event);
        }
    }

    /// <summary>It stays with what is lit.</summary>
    private void Nod() => layers.ForEach(static layer => layer.Nod());

    private void Show(Hint? hint)
    {
        this.hint = hint;
        layers.ForEach(static layer => layer.Hide());
        bool isNight = IsNight(hint);
        if (isNight && night == null)
        {
            Node evening = Game.Layouts.Make("Tutorial/FirstEvening", Node)!;
            (night, guide) = (evening.Find<LitPlace>("Night")!, evening.Find<TutorialGuide>("Guide")!);
            night.Touched = Nod;
        }
        if (hint?.InPerson == true)
        {
            guide?.Come();
        }
        else
        {
            guide?.Leave();
        }
        if (hint == null)
        {
            return;
        }
        part = layers.Select(layer => layer.Node.Find<HintPart>(hint.Part)).First(static part => part != null)!;
        Node.Active = true;
        part.Node.Parent!.Get<TutorialLayer>()!.Show(part, hint, isNight ? night : null, guide);
    }
}
