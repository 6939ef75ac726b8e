namespace Lanterns.App;

/// <summary>The terms of use. New players of the Japanese game agree to them before they start.</summary>
public sealed class KZ_DeclarDialogClass : Window<KZ_DeclarDialogClass>, IWindow
{
    private const int TermsPage = 550;

    [Child] private readonly UIFadeInOut popIn = null!;

    private Action? Callback;

    public static string Layout => "DeclareDialogLayer";

    protected override bool KeepsBackKey => true;

    /// <param name="callback">runs when the player agrees</param>
    public void Show(Action callback)
    {
        Callback = callback;
        Node.Active = true;
        popIn.ScaleEffect(0.2f, false);
    }

    public void ShowButton() => KZ_RegulationClass.Open(TermsPage, () => KZ_DeclarInfoClass.CreateUI()?.Show(Callback));

    public void OkButton()
    {
        KZ_Statistics.SendEvent(KZ_StatisticsType.BOTH, "tutorialphase2");
        CloseButton();
        Callback?.Invoke();
    }

    public void CloseButton() => DestroyUI();
}
