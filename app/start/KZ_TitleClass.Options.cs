namespace Lanterns.App;

/// <content>The title's menu, and the options that bring a game here from another device.</content>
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

    /// <summary>The menu can't be opened before the game can be started.</summary>
    private bool IsReady => StartButton.Active;

    public void SystemButtonClick()
    {
        if (IsReady)
        {
            Open(SystemLayer);
            Rows.Find("LanguageButton")!.Active = MayChooseLanguage;
            // Without the first row, the others move up by half its height.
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

    /// <summary>Looks for a game that was saved in the phone's own cloud.</summary>
    public void InheritnaceButtonClick()
    {
        InheritacceOptionCloseClick();
        if (Data.started)
        {
            StartTask(StartLoadCloudState());
        }
    }

    public void StartNewGame() => KZ_MessageDialogClass.AskLoss(ST.sys(StartAnew), ConfirmedStartNewGame);

    public void ConfirmedStartNewGame()
    {
        ForgetGame();
        StarButtonClick();
    }

    /// <summary>Makes the next start that of a new player.</summary>
    internal static void ForgetGame()
    {
        BattleField.DeleteSnapshot();
        Data.Reset();
        Data.Save();
    }

    /// <summary>Only phones have such a cloud. Elsewhere the answer is that there is no game.</summary>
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
        Game.Current.Stage.ShrinkOut(layer.Node);
        layer.Node.Active = false;
    }
}
