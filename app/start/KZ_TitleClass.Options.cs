namespace Lanterns.App;

/// <content>The menu of the title, and the way to bring a game here from another device.</content>
public sealed partial class KZ_TitleClass
{
    internal const int NoSavedGame = 929, StartAnew = 930;

    [Child("Options/SystemLayer")] private readonly UIFadeInOut SystemLayer = null!;
    [Child("Options/SystemLayer/Rows")] private readonly Node Rows = null!;
    [Child("Options/InheritanceOptionLayer")] private readonly UIFadeInOut InheritanceOptionLayer = null!;
    [Child("Options/BindingCodeLayer")] private readonly UIFadeInOut BindingCodeLayer = null!;
    [Child("Options/FileRestoreLayer")] private readonly UIFadeInOut FileRestoreLayer = null!;
    [Child("Options/LanguageLayer")] private readonly UIFadeInOut LanguageLayer = null!;
    [Child("Options/RescueCode")] private readonly KZ_RescueCodeClass codeDialog = null!;

    /// <summary>The menu opens only once the way into the game does.</summary>
    private bool IsReady => StartButton.Active;

    public void SystemButtonClick()
    {
        if (IsReady)
        {
            Open(SystemLayer);
            Rows.Find("LanguageButton")!.Active = MayChooseLanguage;
            // The rows that are left move up by half the gap.
            Rows.Y = MayChooseLanguage ? 0 : 70;
        }
    }

    public void SystemCloseButtonClick() => Close(SystemLayer);

    public void InheritacceOptionClick()
    {
        if (IsReady)
        {
            SystemCloseButtonClick();
            Open(InheritanceOptionLayer);
        }
    }

    public void InheritacceOptionCloseClick() => Close(InheritanceOptionLayer);

    public void UseBindingCodeClick()
    {
        InheritacceOptionCloseClick();
        codeDialog.ShowBinding();
    }

    /// <summary>Looks for a game that the phone's own network has kept.</summary>
    public void InheritnaceButtonClick()
    {
        InheritacceOptionCloseClick();
        if (Data.started)
        {
            StartTask(StartLoadCloudState());
        }
    }

    public void StartNewGame() => KZ_MessageDialogClass.Show(ST.sys(StartAnew), ConfirmedStartNewGame);

    public void ConfirmedStartNewGame()
    {
        ForgetGame();
        StarButtonClick();
    }

    /// <summary>The next start is that of a new player.</summary>
    internal static void ForgetGame()
    {
        BattleField.DeleteSnapshot();
        Data.Reset();
        Data.Save();
    }

    /// <summary>No network but a phone's keeps games: it answers that there is none.</summary>
    private IEnumerator StartLoadCloudState()
    {
        using (KZ_ConnectingMsgClass.Show(this))
        {
            yield return 2;
        }
        KZ_MessageDialogClass.Show(ST.sys(NoSavedGame), StartNewGame);
    }

    private static void Open(UIFadeInOut layer)
    {
        layer.Node.Active = true;
        layer.ScaleEffect(0.2f, false);
    }

    private static void Close(UIFadeInOut layer)
    {
        Game.Current.Stage.LetGo(layer.Node);
        layer.Node.Active = false;
    }
}
