namespace Lanterns.App;

/// <summary>The notice board: news in three tabs, and a page for each of them.</summary>
public sealed partial class KZ_NoticeMainClass : Window<KZ_NoticeMainClass>, IWindow
{
    /// <summary>
    /// From this rank on, players see the tab with the latest news first. New players start with the general one.
    /// </summary>
    private const int Experienced = 31;

    [Child] private readonly UIFadeInOut popIn = null!;
    [Child] private readonly KZ_BackButtonClass BackButtonChecker = null!;
    [Child("Panel")] private readonly Sprite panel = null!;
    [Child("ScrollableArea")] private readonly ListView list = null!;
    [Child("ScrollableAreaDetail")] private readonly ScrollArea detail = null!;
    [Child("Button")] private readonly Tabs tabs = null!;
    [Child("ButtonBack")] private readonly Node backButton = null!;

    private bool waitFadeIn, ToTitle;
    private float screenHigh, length = 410;

    public static string Layout => "NoticeLayer";

    protected override bool KeepsBackKey => true;

    /// <summary>The paper is as long as its contents, within the screen.</summary>
    private float PaperHigh => Math.Min(screenHigh - 330, length + 70);

    /// <summary>All news.</summary>
    public void Show() => StartTask(ShowBoard());

    /// <summary>Shows an item of news, or the whole board if it doesn't exist.</summary>
    public void Show(int id)
    {
        if (KZ_NoticeTable.Instance.noticeMap.Find(notice => notice.ID == id) is { } notice)
        {
            StartTask(ShowAlone(notice));
        }
        else
        {
            Show();
        }
    }

    /// <summary>Shows why players can't log in now. Closing it leads to the title.</summary>
    public void ShowSystemNotice(KZ_Notice notice)
    {
        ToTitle = true;
        StartTask(ShowAlone(notice));
    }

    public void CloseButton()
    {
        if (waitFadeIn)
        {
            return;
        }
        bool leadsToTitle = ToTitle;
        Game game = Game;
        DestroyUI();
        if (leadsToTitle)
        {
            KZ_MessageDialogClass.BackTitleFunc();
        }
        game.Assets.ReleaseUnused();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        tabs.Changed = GroupButton;
        FitScreen();
    }

    /// <summary>Does nothing, as <see cref="Appear"/> plays the sound when the contents are ready.</summary>
    protected override void OnEnabled()
    {
    }

    protected override void OnFrame()
    {
        if (screenHigh != ScreenCmd.HightUI())
        {
            FitScreen();
        }
        if (BackButtonChecker.IsBackButtonClick(true))
        {
            (backButton.Active ? (Action)BackButtonClick : CloseButton)();
        }
    }

    private void FitScreen()
    {
        screenHigh = ScreenCmd.HightUI();
        panel.Size = panel.Size with { Y = PaperHigh };
    }

    private void Unroll(float length)
    {
        this.length = length;
        if (Node.Scale.X == 0)
        {
            FitScreen();
            return;
        }
        float from = panel.Size.Y;
        Game.Tweens.Stop(panel.Node);
        Game.Tweens.Add(panel.Node, 0.2f, done => panel.Size = panel.Size with { Y = float.Lerp(from, PaperHigh, done) });
    }

    /// <summary>Activates the window, still invisible.</summary>
    private void Prepare()
    {
        (Node.Active, Node.Scale) = (true, Vector3.UnitZ);
        list.Node.Active = detail.Node.Active = tabs.Node.Active = backButton.Active = false;
    }

    private IEnumerator Appear()
    {
        Opens();
        using (Game.Input.Lock(this))
        {
            popIn.ScaleEffect(0.4f, false);
            while (popIn.IsScale)
            {
                yield return null;
            }
            waitFadeIn = false;
        }
    }

    private IEnumerator ShowBoard()
    {
        Prepare();
        waitFadeIn = true;
        KZ_GlobalData data = KZ_GlobalData.Instance;
        uint known = data.contentTS;
        yield return new Ask<KZ_ClientGetContentTimestamp>(static request => request.Execute()) { IsStep = true }.Run();
        if (data.contentTS != known)
        {
            // Without an answer the board shows what it has.
            yield return new Ask<KZ_ClientGetNotice>(static request => request.Execute())
            {
                IsStep = true,
                Refused = static _ => { },
            }.Run();
        }
        yield return FetchPictures();
        bool isJapanese = KZ_ProjectSetting.Instance.localization == KZ_Localization.Japanese;
        BuildList(isJapanese || data.playerData.playerRank >= Experienced ? 0 : 1);
        yield return Appear();
    }
}
