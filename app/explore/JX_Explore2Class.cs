namespace Lanterns.App;

/// <summary>Shore leave: the chart with all chapters, and the islands of one with whoever is there.</summary>
public sealed partial class JX_Explore2Class : QuestScreen<JX_Explore2Class>, IWindow
{
    /// <summary>The text of an island's name: from here on by zone.</summary>
    public const int ZoneNames = 500000;

    private const int Texts = 1320000;

    /// <summary>From the first chapter to the lower edge of the chart, and from the last to the upper one, in the chart's thousandths.</summary>
    private const float Below = 0.328f, Above = 0.46f;

    /// <summary>From each chapter to the next, in the chart's thousandths; then it begins again.</summary>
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

    /// <summary>Whose islands are shown, or were last.</summary>
    public int Chapter { get; private set; } = -1;

    public List<JX_Explore2ButtonClass> ZoneList { get; } = [];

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

    /// <summary>A chapter was touched whose islands are won.</summary>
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

    /// <summary>The first chapter stands lowest, and there the chart opens.</summary>
    private void AddChapters()
    {
        const float Thousand = 1000;
        var copies = new Pool(DummyButton, DummyButton.Parent!);
        Vector2 place = default, highest = default;
        for (int chapter = 1; chapter <= Data.openMainChapter; chapter++)
        {
            Vector2 step = chapter == 1 ? default : Way[(chapter - 2) % Way.Count];
            place += step;
            highest = Vector2.Max(highest, place);
            JX_Explore2ButtonClass cell = copies.Take().Get<JX_Explore2ButtonClass>()!;
            cell.Node.Position = new(DummyButton.X + place.X, place.Y, 0);
            cell.SetInfo(chapter, ExploreMaps.IsAvailable(chapter), this);
            cell.ShowWay(-step * Thousand);
            ZoneList.Add(cell);
        }
        ScrollableArea.ContentLength = Math.Max(ScrollableArea.VisibleLength, Below + highest.Y + Above);
        ZoneList.ForEach(cell => cell.Node.Y += Below - ScrollableArea.ContentLength);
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

    /// <summary>The chart comes nearer and fades.</summary>
    private IEnumerator GoThere(int chapter)
    {
        using (Game.Input.Lock(this))
        {
            Vector3 size = MapListLayer.Scale;
            // Its depth stays, or the sky behind would come before it.
            yield return Game.Tweens.Scale(MapListLayer, size * new Vector3(1.12f, 1.12f, 1), 0.3f);
            Game.Stage.FadeOut(MapListLayer);
            MapListLayer.Scale = size;
        }
        ShowMap(chapter);
    }

    /// <summary>Asks the server. What it refuses may have changed behind the player's back, so the truth is fetched and shown.</summary>
    private IEnumerator Send<T>(Action<T> send, Action<T> done, string? once = null)
        where T : ExploreClient, new()
    {
        bool isRefused = false;
        var ask = new Ask<T>(send)
        {
            Once = once,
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

    /// <summary>Shows what is known now. A party that has come back aboard has no map any more.</summary>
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
