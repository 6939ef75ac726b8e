namespace Lanterns.App;

/// <summary>The notice board: news in three tabs, and a page for each of them.</summary>
public sealed partial class KZ_NoticeMainClass : Window<KZ_NoticeMainClass>, IWindow
{
    /// <summary>New players read first what is always true; others what is new.</summary>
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

    /// <summary>The paper is as long as what stands on it, and no longer than the screen.</summary>
    private float PaperHigh => Math.Min(screenHigh - 330, length + 70);

    /// <summary>All news.</summary>
    public void Show() => StartTask(ShowBoard());

    /// <summary>One piece of news; the whole board when there is no such one.</summary>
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

    /// <summary>Tells why nobody can log in. Closing it leads to the title.</summary>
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

    /// <summary>It opens only when it has something to say.</summary>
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

    /// <summary>It is active, but nothing of it can be seen yet.</summary>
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
