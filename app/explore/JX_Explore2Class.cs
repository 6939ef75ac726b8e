namespace Lanterns.App;

/// <summary>Shore leave: a chart of all chapters, and a map of each chapter's islands.</summary>
public sealed partial class JX_Explore2Class : QuestScreen<JX_Explore2Class>, IWindow
{
    /// <summary>The texts with the islands' names begin here, by zone.</summary>
    public const int ZoneNames = 500000;

    private const int Texts = 1320000;

    /// <summary>The space below the first chapter and above the last one, in thousands of units.</summary>
    private const float Below = 0.328f, Above = 0.46f;

    /// <summary>In high windows, a few chapters are further apart, but stay below the ship in the corner.</summary>
    private const float BelowShip = 0.72f, Furthest = 1.6f;

    /// <summary>The step from each chapter to the next, in thousands of units. It repeats.</summary>
    private static readonly IReadOnlyList<Vector2> Way =
    [
        new(0.24f, 0.28f), new(-0.18f, 0.35f), new(-0.4f, -0.2f), new(0.09f, 0.5f),
        new(0.49f, 0.2f), new(-0.28f, 0.3f), new(-0.38f, 0.24f), new(0.36f, 0.22f),
    ];

    [Child("MapListLayer")] private readonly Node MapListLayer = null!;
    [Child("MapListLayer/ScrollableArea")] private readonly ScrollArea ScrollableArea = null!;
    [Child("MapListLayer/ScrollableArea/Content/DummyButton")] private readonly Node DummyButton = null!;
    [Child("MapListLayer/ButtonLayer/ExploreCount")] private readonly Text ExploreCount = null!;
    [Child("MapLayer")] private readonly Node MapLayer = null!;

    public static string Layout => "Explore2Layer";

    /// <summary>The chapter whose map is open, or was open last.</summary>
    public int Chapter { get; private set; } = -1;

    public List<JX_Explore2ButtonClass> ZoneList { get; } = [];

    /// <summary>The length of the visible chart when the chapters were placed.</summary>
    private float placedFor;

    public override void Show()
    {
        base.Show();
        StartTask(Watch());
        if (Data.exploreMap.Count > 0)
        {
            BuildList();
        }
        else
        {
            StartTask(Send<JX_ClientExplore2ListGet>(static request => request.Execute(), _ => BuildList()));
        }
    }

    public override void BackButton()
    {
        if (MapLayer.Active)
        {
            ShowList();
        }
        else
        {
            KZ_MainButtonBarClass.ToHome();
        }
    }

    /// <summary>Called when the player taps a chapter whose islands are open.</summary>
    public void SelectArea(int chapter)
    {
        if (Data.exploreMap.ContainsKey(chapter))
        {
            StartTask(GoThere(chapter));
        }
        else if (ExploreMaps.Left <= 0)
        {
            KZ_MessageClass.Show(Texts + 97);
        }
        else
        {
            KZ_MessageDialogClass.Show(ST.s(Texts + 98), () => StartTask(Send<JX_ClientExplore2Open>(
                request => request.Execute(chapter), _ => StartTask(GoThere(chapter)))));
        }
    }

    public void UpdateExploreCount() => ExploreCount.Words = string.Format(
        System.Globalization.CultureInfo.InvariantCulture, ST.s(Texts + 99), ExploreMaps.Left, ExploreMaps.Allowed);

    protected override void OnFrame()
    {
        base.OnFrame();
        if (ZoneList.Count > 0 && placedFor != ScrollableArea.VisibleLength)
        {
            PlaceChapters();
        }
    }

    protected override IEnumerator Leave()
    {
        JX_PVPRuleDialogClass.DestroyUI();
        PeoplePicker.DestroyUI();
        JX_Explore2DetailClass.DestroyUI();
        yield return base.Leave();
    }

    private void BuildList()
    {
        if (ZoneList.Count == 0)
        {
            AddChapters();
        }
        ShowList();
    }

    private void AddChapters()
    {
        var copies = new Pool(DummyButton, DummyButton.Parent!);
        for (int chapter = 1; chapter <= Data.openMainChapter; chapter++)
        {
            ZoneList.Add(copies.Take().Get<JX_Explore2ButtonClass>()!);
        }
        PlaceChapters();
    }

    /// <summary>The first chapter is at the bottom, where the chart starts.</summary>
    private void PlaceChapters()
    {
        const float Thousand = 1000;
        placedFor = ScrollableArea.VisibleLength;
        Vector2[] steps = [.. ZoneList.Select(static (_, i) => i == 0 ? default : Way[(i - 1) % Way.Count])];
        float y = 0, highest = steps.Aggregate(0f, (highest, step) => Math.Max(highest, y += step.Y));
        float apart = Math.Clamp((placedFor - Below - BelowShip) / highest, 1, Furthest);
        ScrollableArea.ContentLength = Math.Max(placedFor, Below + highest * apart + Above);
        var place = new Vector2(DummyButton.X, Below - ScrollableArea.ContentLength);
        foreach ((int i, JX_Explore2ButtonClass cell) in ZoneList.Index())
        {
            Vector2 step = steps[i] * new Vector2(1, apart);
            place += step;
            cell.Node.Position = new(place, 0);
            cell.SetInfo(i + 1, ExploreMaps.IsAvailable(i + 1), this);
            cell.ShowWay(-step * Thousand);
        }
        ScrollableArea.Value = 1;
    }

    private void ShowList()
    {
        KZ_BackBarClass.ShowBattle(BackButton);
        Game.Stage.FadeOut(MapLayer);
        (MapListLayer.Active, MapLayer.Active) = (true, false);
        ZoneList.ForEach(static cell => cell.Refrech(cell.ExploreID));
        UpdateExploreCount();
    }

    /// <summary>Zooms into the chart.</summary>
    private IEnumerator GoThere(int chapter)
    {
        using (Game.Input.Lock(this))
        {
            Vector3 size = MapListLayer.Scale;
            // Scaling its depth, too, would move it behind the sky.
            yield return Game.Tweens.Scale(MapListLayer, size * new Vector3(1.12f, 1.12f, 1), 0.3f);
            Game.Stage.FadeOut(MapListLayer);
            MapListLayer.Scale = size;
        }
        ShowMap(chapter);
    }

    /// <summary>Sends a request. If it is refused, our data may be out of date, so this loads it again.</summary>
    private IEnumerator Send<T>(Action<T> send, Action<T> done)
        where T : ExploreClient, new()
    {
        bool isRefused = false;
        var ask = new Ask<T>(send)
        {
            Cancelled = () =>
            {
                if (ZoneList.Count == 0)
                {
                    KZ_MainButtonBarClass.ToHome();
                }
            },
            Refused = request =>
            {
                KZ_Log.Error($"Error: {typeof(T).Name} {request.promptMsg}");
                KZ_MessageClass.Show(request.promptMsg);
                isRefused = true;
            },
        };
        yield return ask.Run();
        if (ask.Reply is { } reply)
        {
            done(reply);
        }
        else if (isRefused)
        {
            yield return new Ask<JX_ClientExplore2ListGet>(static request => request.Execute()) { IsStep = true, IsQuiet = true }.Run();
            Refresh();
        }
    }

    /// <summary>If the characters have been called back, the chapter has no map any more, and the list opens instead.</summary>
    private void Refresh()
    {
        if (MapLayer.Active && Data.exploreMap.ContainsKey(Chapter))
        {
            RefreshMap();
            return;
        }
        JX_Explore2DetailClass.DestroyUI();
        BuildList();
    }
}
