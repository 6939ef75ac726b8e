namespace Lanterns.App;

/// <summary>
/// The running feast: the player's progress, and buttons to its pages and quests. Its background is the layout "Events/Stage"
/// with the feast's number or, if there is none, the pictures in the event's data.
/// </summary>
public sealed partial class KZ_PointEventMainClass : FeatureScreen<KZ_PointEventMainClass>, IWindow
{
    private const float SlotPlace = 320, Apart = 0.1f, WithoutPlace = 210;

    [Child("BackButton")] private readonly Node BackButton = null!;
    [Child("Stage")] private readonly Node stage = null!;
    [Child("BG")] private readonly EventPicture BG = null!;
    [Child("BG2")] private readonly EventPicture BG2 = null!;
    [Child("Button")] private readonly UIFadeInOut ButtonLayer = null!;
    [Child("Button/Button{0:D2}")] private readonly FeastButton[] ButtonLayerList = null!;
    [Child("InfoLayer")] private readonly FeastProgress InfoLayer = null!;
    [Child("InfoLayer2")] private readonly UIFadeInOut InfoLayer2 = null!;
    [Child("InfoLayer2/Rank")] private readonly Text rank = null!;
    [Child("InfoLayer2/Crown")] private readonly Sprite crown = null!;
    [Child("InfoLayer2/Medal")] private readonly Node medal = null!;
    [Child("Time")] private readonly FeastTime time = null!;
    [Child("RewardLayer")] private readonly KZ_PointEventRewardClass RewardLayer = null!;
    [Child("HelpPlace/HelpLayer")] private readonly KZ_PointEventHelpClass HelpLayer = null!;
    [Child("RankLayer")] private readonly KZ_PointEventRankClass RankLayer = null!;
    [Child("CharList")] private readonly KZ_PointEventCharClass CharLayer = null!;

    private readonly List<Action> actions = [];

    private FeastSteps? steps;
    private Node? host, title;

    /// <summary>The buttons are sliding. Touches are ignored meanwhile.</summary>
    private bool WaitFade;

    public static string Layout => "PointEventMainLayer";

    private static float Outside => ScreenCmd.Outside(750);

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static KZ_PointEventTableClass Table => KZ_PointEventTableClass.Instance;

    /// <summary>The open page, if there is one.</summary>
    private EventPage? Page => Array.Find<EventPage>([RewardLayer, HelpLayer, RankLayer, CharLayer], static page => page.Node.Active);

    public override void Show()
    {
        KZ_TopBarClass.instance?.Hide();
        base.Show();
    }

    /// <summary>Slides in the buttons and the player's progress. The pages call it when they close.</summary>
    public void ShowButton()
    {
        Clear(isPage: false);
        StartTask(SlideIn());
    }

    /// <summary>Called when a button is tapped.</summary>
    public void ShowSubUI(int slot)
    {
        if (!WaitFade)
        {
            actions[slot]();
        }
    }

    public void BackButtonClick()
    {
        if (Page is { } page)
        {
            page.CloseButton();
        }
        else if (!WaitFade)
        {
            KZ_MainButtonBarClass.ToHome();
        }
    }

    protected override void Enter()
    {
        string own = $"Events/Stage{Table.EventID}";
        if (Game.Layouts.Has(own))
        {
            Node made = Game.Layouts.Make(own, stage)!;
            (steps, host, title) = (made.GetAll<FeastSteps>().First(), made.Find("Host"), made.Find("Title"));
            steps.Show(steps.Always);
        }
        else
        {
            BG.Show(Table.EventBG);
            BG2.Show(Table.EventBG2);
        }
        FeastWords.Write(Node);
        bool hasPlaces = Table.GiftRankList.Count > 0;
        InfoLayer2.Node.Active = hasPlaces;
        InfoLayer.Node.Y -= hasPlaces ? 0 : WithoutPlace;
        InfoLayer.Node.X = InfoLayer2.Node.X = -Outside;
        time.Show(Table);
        LoadButton();
        // The buttons slide in later, at the latest when the first page is closed.
        ButtonLayer.Node.Active = false;
        StartTask(LoadInfo());
        if (Table.HelpList.Count > 0 && hasPlaces && !Table.IsOver && Data.pointEventHelp != Table.EventID)
        {
            ShowHelp();
        }
        else
        {
            ShowButton();
        }
    }

    protected override IEnumerator Leave()
    {
        yield return new Func<bool>(() => !WaitFade);
        if (ButtonLayer.Node.Active)
        {
            yield return SlideOut();
        }
        KZ_TopBarClass.instance?.Show();
    }

    /// <summary>Hides or shows what an open page would cover. The decoration stays visible.</summary>
    /// <param name="isWide">the page has a title and a back button of its own</param>
    private void Clear(bool isPage, bool isWide = false)
    {
        host?.Active = !isPage;
        title?.Active = BackButton.Active = !isWide;
        time.Node.Active = !isPage;
    }

    /// <summary>Loads the player's progress, each time the screen opens.</summary>
    private IEnumerator LoadInfo()
    {
        ShowInfo();
        var ask = new Ask<KZ_ClientGetPointEvent>(static request => request.Execute(Table.EventID));
        yield return ask.Run();
        ShowInfo();
        int lit = steps?.For(FeastTable.Reached(Data.PointEventPoint), Table.GiftList.Count) ?? 0;
        if (Page != null)
        {
            steps?.Show(lit);
        }
        else
        {
            steps?.Bloom(lit);
        }
    }

    private void ShowInfo()
    {
        InfoLayer.Show(Data.PointEventPoint);
        rank.Words = FeastTable.PlaceOf(Data.PointEventPoint, Data.PointEventRank);
        FeastTable.Crown(crown, Data.PointEventPoint, Data.PointEventRank, places: 3);
        medal.Active = !crown.Node.Active;
    }

    private IEnumerator SlideIn()
    {
        WaitFade = true;
        ButtonLayer.Node.Active = true;
        ButtonLayer.Node.X = 0;
        FeastButton[] shown = ButtonLayerList[..actions.Count];
        Array.ForEach(shown, static slot => slot.Node.X = Outside);
        SlideInfo(-Outside, 0);
        foreach (FeastButton slot in shown.Reverse())
        {
            slot.Slide.MoveEffect(Outside, SlotPlace, UIFadeInOut.DefSpeed, false);
            yield return Apart;
        }
        WaitFade = false;
    }

    private IEnumerator SlideOut()
    {
        WaitFade = true;
        // The next page opens when they are gone.
        ButtonLayer.MoveEffect(0, Outside, 2 * UIFadeInOut.DefSpeed, false);
        SlideInfo(0, -Outside);
        yield return new Func<bool>(ButtonLayer.IsMoveEnd);
        ButtonLayer.Node.Active = false;
        WaitFade = false;
    }

    private void SlideInfo(float from, float to)
    {
        foreach (UIFadeInOut layer in new[] { InfoLayer.Get<UIFadeInOut>()!, InfoLayer2 })
        {
            layer.MoveEffect(from, to, UIFadeInOut.DefSpeed, false);
        }
    }
}
