namespace Lanterns.App;

/// <summary>A route: a chart of tasks, a page for each that is open. What was done since the player last looked is stamped now.</summary>
public sealed class KZ_TicTacToaClass : Window<KZ_TicTacToaClass>, IWindow
{
    private const string Words = "TicTacToa/";

    /// <summary>From the last cover to the lines that it has opened.</summary>
    private const float LinePause = 0.2f;

    /// <summary>Who only taps a place has time to read, too.</summary>
    private const float ReadSeconds = 2;

    [Child] private readonly UIFadeInOut popIn = null!;
    [Child] private readonly KZ_BackButtonClass BackButtonChecker = null!;
    [Child("MeshBG")] private readonly TextureQuad MeshBG = null!;
    [Child("Title")] private readonly Sprite Title = null!;
    [Child("Call")] private readonly Sprite call = null!;
    [Child("Until")] private readonly Node until = null!;
    [Child("Until/Clock")] private readonly Node clock = null!;
    [Child("Until/Time")] private readonly Text endTime = null!;
    [Child("Hint")] private readonly Sprite hint = null!;
    [Child("Lines")] private readonly RouteLines lines = null!;
    [Child("Prizes")] private readonly RoutePrizes prizes = null!;
    [Child("Info")] private readonly UIFadeInOut Info = null!;
    [Child("Info/Dec")] private readonly Text Dec = null!;
    [Child("Places/Dummy3x3")] private readonly Node Dummy3x3 = null!;
    [Child("Places/Dummy4x4")] private readonly Node Dummy4x4 = null!;
    [Child("Places/Dummy5x5")] private readonly Node Dummy5x5 = null!;
    [Child("BackButton")] private readonly Node BackButton = null!;
    [Child("NextButton")] private readonly Node NextButton = null!;

    private readonly List<int> PageMapList = [];
    private readonly List<KZ_TicTacToaButtonClass> StampList = [];
    private int curPage;
    private string curBG = "";

    public static string Layout => "TicTacToaLayer";

    /// <summary>There is a route to look at.</summary>
    public static bool HasPage => Open.Any();

    /// <summary>A task was done since the player last looked: its cover waits to be lifted.</summary>
    public static bool HasNews => Open.Any(IsNews);

    /// <summary>Covers are going: nobody can turn the page or leave.</summary>
    public bool Effect { get; private set; }

    protected override bool KeepsBackKey => true;

    private static KZ_TicTacToeTable Table => KZ_TicTacToeTable.Instance;

    private static IEnumerable<KZ_TicTacToeDef> Open =>
        KZ_GlobalData.Instance.TicTacToeEnabled ? Table.Table.Where(static page => page.IsOpen) : [];

    private KZ_TicTacToeDef? Page => curPage >= 0 && curPage < PageMapList.Count ? Table.Table[PageMapList[curPage]] : null;

    public void Show()
    {
        Node.Active = true;
        popIn.ScaleEffect(0.4f, false);
        curPage = 0;
        StartTask(CheckProgress());
    }

    public void CloseButton() => DestroyUI();

    public void BackPageClick() => Turn(-1);

    public void NextPageClick() => Turn(1);

    /// <summary>Tells a task for as long as a finger rests on its place, and a little longer.</summary>
    public void SetDec(string str)
    {
        if (str.Length > 0)
        {
            StopTask(nameof(HideDec));
            Dec.Words = str;
            Info.Node.Active = true;
            Info.ScaleEffect(0.5f, 1.05f, 3.5f);
        }
    }

    public void DisableDec()
    {
        StopTask(nameof(HideDec));
        StartTask(HideDec());
    }

    /// <summary>What begins again, such as the day's missions, is stamped again.</summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        MeshBG.Enabled = false;
        Table.AchievementClearList.RemoveAll(static id => KZ_AchievementsCheck.GetComplete(id, 1) == null);
    }

    protected override void OnFrame()
    {
        if (!Effect && BackButtonChecker.IsBackButtonClick(true))
        {
            DestroyUI();
        }
    }

    private IEnumerator HideDec()
    {
        yield return ReadSeconds;
        Info.Node.Active = false;
    }

    private void Turn(int pages)
    {
        if (!Effect)
        {
            curPage += pages;
            BuildStamp();
        }
    }

    private IEnumerator CheckProgress()
    {
        yield return new KZ_AchievementState().Recount();
        PageMapList.Clear();
        PageMapList.AddRange(Enumerable.Range(0, Table.Table.Count).Where(static i => Table.Table[i].IsOpen));
        // Nobody wants to leaf through what is finished: what the dot tells of comes first, then what there is still to do.
        int news = PageMapList.FindIndex(static i => IsNews(Table.Table[i]));
        curPage = Math.Max(news >= 0 ? news : PageMapList.FindIndex(static i => HasTasks(Table.Table[i])), 0);
        BuildStamp();
    }

    private static bool HasTasks(KZ_TicTacToeDef page) => page.achievement
        .Any(static id => KZ_AchievementsCheck.GetComplete(id, 1) == null);

    private static bool IsNews(KZ_TicTacToeDef page) => page.achievement
        .Any(static id => !Table.AchievementClearList.Contains(id) && KZ_AchievementsCheck.GetComplete(id, 1) != null);

    private void BuildStamp()
    {
        StopTask(nameof(StampHideEfffect));
        StartTask(LoadBG());
        StopTask(nameof(HideDec));
        Info.Node.Active = false;
        if (Page is not { } page)
        {
            ShowLabel(hint, "nothing");
            return;
        }
        ShowHead(page);
        BackButton.Active = curPage > 0;
        NextButton.Active = curPage < PageMapList.Count - 1;
        StampList.ForEach(static place => place.Node.Destroy());
        StampList.Clear();
        lines.Clear();
        (float step, Node template) = page.line switch
        {
            4 => (190f, Dummy4x4),
            5 => (155f, Dummy5x5),
            _ => (240f, Dummy3x3),
        };
        float corner = step * (page.line - 1) / 2;
        for (int k = 0; k < page.line * page.line; k++)
        {
            Node place = template.Copy();
            Dummy3x3.Parent!.Add(place);
            (place.Active, place.Scale) = (true, Dummy3x3.Scale);
            place.Position = new(step * (k % page.line) - corner, corner - step * (k / page.line), -1);
            KZ_TicTacToaButtonClass cell = place.Get<KZ_TicTacToaButtonClass>()!;
            cell.SetInfo(k + 1, page.achievement.ElementAtOrDefault(k), this);
            StampList.Add(cell);
        }
        lines.Show(page.line, step, [.. StampList.Select(static place => !place.IsCovered)], grows: false);
        prizes.Show(page, step);
        StartTask(StampHideEfffect(page, step));
    }

    private void ShowHead(KZ_TicTacToeDef page)
    {
        bool isFestival = page.start != page.end;
        ShowLabel(Title, isFestival ? "compassevent_title2" : "compassnewbie_title2");
        (until.Active, call.Node.Active) = (isFestival, !isFestival);
        endTime.Words = isFestival ? page.end.DayAndTime() : "";
        clock.X = endTime.Node.X - endTime.Extent.X / 2 - 40;
        int number = Table.Table.Where(static one => one.start == one.end).ToList().IndexOf(page) + 1;
        string said = $"{(HasTasks(page) ? "route" : "full")}{number}";
        ShowLabel(call, Game.Texts.Labels[Words + said] == null ? "route" : said);
    }

    private void ShowLabel(Sprite sprite, string name) => sprite.Picture = Game.Layouts.PictureOf(Words + name);

    private IEnumerator StampHideEfffect(KZ_TicTacToeDef page, float step)
    {
        yield return new Func<bool>(() => !popIn.IsScaleHide);
        List<KZ_TicTacToaButtonClass> fresh = [];
        for (int k = 0; k < StampList.Count; k++)
        {
            int id = page.achievement.ElementAtOrDefault(k);
            if (KZ_AchievementsCheck.GetComplete(id, 1) != null && !Table.AchievementClearList.Contains(id))
            {
                fresh.Add(StampList[k]);
                Table.AchievementClearList.Add(id);
            }
        }
        if (fresh.Count == 0)
        {
            yield break;
        }
        Effect = true;
        foreach (KZ_TicTacToaButtonClass place in fresh)
        {
            yield return 0.1f;
            place.Shimmer();
        }
        yield return 1.4f;
        foreach (KZ_TicTacToaButtonClass place in fresh)
        {
            place.Uncover();
            yield return 0.3f;
        }
        Effect = false;
        yield return LinePause;
        lines.Show(page.line, step, [.. StampList.Select(static place => !place.IsCovered)], grows: true);
    }

    private IEnumerator LoadBG()
    {
        if (Page is not { } page || page.Banner == curBG)
        {
            yield break;
        }
        curBG = page.Banner;
        MeshBG.Enabled = false;
        var picture = new KZ_ImageLoader();
        yield return picture.Load(page.Banner);
        if (page.Banner == curBG)
        {
            (MeshBG.Texture, MeshBG.Enabled) = (picture.texture, picture.texture != null);
        }
    }
}
