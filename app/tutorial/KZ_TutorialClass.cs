namespace Lanterns.App;

/// <summary>
/// Somebody of the crew shows a new captain what wasn't tried yet, once the first quests are behind them. They point at a button
/// and say a line or two, and hold nobody: whatever else is touched goes its own way. Whoever has done it hears no more of it.
/// </summary>
public sealed partial class KZ_TutorialClass : Window<KZ_TutorialClass>, IWindow
{
    private readonly List<TutorialLayer> layers = [];
    private Hint? hint;

    public static string Layout => "Tutorial1Layer";

    public static string Anchor => "Anchor (LowerCenter)";

    /// <summary>Somebody waits at home to say what they haven't said yet.</summary>
    public static bool IsAwaited => Array.Exists(Lessons, static lesson => lesson.IsDue() && !Heard.Contains(lesson));

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static HeardLessons Heard => Game.Own<HeardLessons>();

    /// <summary>Nobody has evolved yet.</summary>
    public static bool Evolve() => IsPending(KZ_Define.TUTORIAL_EVOLVE, FoodFound);

    /// <summary>Nobody has been fed yet.</summary>
    public static bool Upgrade() => IsPending(KZ_Define.TUTORIAL_UPGRADE, FoodFound);

    /// <summary>No lantern has been lit yet.</summary>
    public static bool Gacha() => IsPending(KZ_Define.TUTORIAL_GACHA, StonesSaved);

    /// <summary>Nobody has been given a present yet, and there is one.</summary>
    public static bool IsHeart() =>
        Data.charHeartEnabled && IsPending(KZ_Define.TUTORIAL_HEART, FirstIsland) && KZ_CharHeartItemClass.Presents.Any();

    /// <param name="step">0: home is shown, 1: a bar with further buttons is open</param>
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

    /// <param name="step">0: the list asks who evolves, 1: somebody was chosen</param>
    public static void Evolve(int step) => Say(!Evolve() ? null : step == 0 ? WhoIsReady : WhoTheyAre);

    /// <param name="step">0: the list asks who eats, 1: somebody was chosen, 2: the food too, 3: the list asks for it</param>
    public static void Upgrade(int step) => Say(!Upgrade() ? null : step switch
    {
        0 => WhoEats,
        1 => HowFarTheyAre,
        2 => Data.CharUIDsSelect[0] == 0 ? WhatToFeed : AllAddedUp,
        _ => WhatTastesBest,
    });

    /// <param name="step">0: the lanterns hang there, 1: the game asks whether to light one</param>
    public static void Gacha(int step) => Say(!Gacha() ? null : step == 0 ? LightOne : Hopes);

    /// <param name="step">0: everybody is there, 1: somebody was visited, 2: the presents are on the table</param>
    public static void Heart(int step)
    {
        if (IsHeart())
        {
            Say(step switch { 0 => WhomToVisit, 1 => HowCloseYouAre, _ => GiveThem });
        }
    }

    /// <param name="step">0: the armoury is open, 1: the furnace asks for something</param>
    public static void Weapons(int step) => Say(
        FurnaceWaits() ? step == 0 ? ThatWay : WhatItEats : step == 0 && NobodyIsArmed() ? WhoCarriesIt : null);

    public static void EvolveEnd() => End(KZ_Define.TUTORIAL_EVOLVE, "tutorialphase29");

    public static void UpgradeEnd() => End(KZ_Define.TUTORIAL_UPGRADE, "19_SynthesizeEnded");

    public static void GachaEnd() => End(KZ_Define.TUTORIAL_GACHA, "23_GachaTutorialEnd");

    public static void HeartEnd() => End(KZ_Define.TUTORIAL_HEART, "tutorialphase35");

    /// <summary>The player has gone elsewhere, or heard enough.</summary>
    public static void CloseAllLayer()
    {
        if (instance is { } open)
        {
            open.hint = null;
            open.layers.ForEach(static layer => layer.Hide());
        }
    }

    /// <summary>On to what there is still to say about it.</summary>
    public void Next()
    {
        Hint? next = hint?.Next;
        if (next == ShallWe)
        {
            End(KZ_Define.TUTORIAL_HEART2, "tutorialphase37");
        }
        Say(next);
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

    private static void Say(Hint? hint)
    {
        CloseAllLayer();
        if (hint != null && CreateUI() is { } guide)
        {
            guide.Show(hint);
            if (hint.Event.Length > 0)
            {
                KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, hint.Event);
            }
        }
    }

    /// <summary>
    /// The player has done it, perhaps before anybody could show how. Should the server miss that, the lesson comes again after the
    /// next login.
    /// </summary>
    private static void End(int lesson, string name)
    {
        if (!Data.CheckQuestClear(lesson) && CreateUI() is { } guide)
        {
            KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, name);
            Data.AddClearQuest(lesson);
            CloseAllLayer();
            guide.Node.Active = true;
            guide.StartTask(new Ask<KZ_ClientSetTutorialFlag>(request => request.Execute(lesson)) { IsQuiet = true }.Run());
        }
    }

    private void Show(Hint hint)
    {
        this.hint = hint;
        HintPart part = layers.Select(layer => layer.Node.Find<HintPart>(hint.Part)).First(static part => part != null)!;
        part.Node.Parent!.Get<TutorialLayer>()!.Show(part, ST.s(hint.Words), hint.Next != null);
    }
}
