namespace Lanterns.App;

/// <summary>The full terms of use. Players who agree here needn't agree again.</summary>
public sealed class KZ_DeclarInfoClass : Window<KZ_DeclarInfoClass>, IWindow
{
    [Child] private readonly UIFadeInOut popIn = null!;
    [Child("ScrollableArea")] private readonly ListView terms = null!;

    private Action? Callback;

    public static string Layout => "DeclareInfoLayer";

    protected override bool KeepsBackKey => true;

    /// <param name="callback">runs when the player agrees</param>
    public void Show(Action? callback)
    {
        Callback = callback;
        Node.Active = true;
        KZ_RegulationClass.ShowTerms(terms);
        popIn.ScaleEffect(0.2f, false);
    }

    public void OkButton()
    {
        KZ_Statistics.SendEvent(KZ_StatisticsType.BOTH, "tutorialphase2");
        KZ_DeclarDialogClass.DestroyUI();
        CloseButton();
        Callback?.Invoke();
    }

    public void CloseButton() => DestroyUI();
}
