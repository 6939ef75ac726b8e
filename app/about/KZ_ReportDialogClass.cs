namespace Lanterns.App;

/// <summary>Links to the support, with the player's ID, which they have to name there.</summary>
public sealed class KZ_ReportDialogClass : Window<KZ_ReportDialogClass>, IWindow
{
    private const int Report = 547, Help = 546, Copied = 713;

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("UID")] private readonly Text number = null!;
    [Child("ScrollableArea")] private readonly ListView terms = null!;

    public static string Layout => "ReportDialogLayer";

    protected override bool KeepsBackKey => true;

    private static int UID => KZ_GlobalData.Instance.playerData.UID;

    public void Show()
    {
        Node.Active = true;
        number.Write($"{UID}");
        KZ_RegulationClass.ShowContact(terms);
        fade.ScaleEffect(0.2f, true);
    }

    public void ReportButton() => Game.OpenPage($"{ST.sys(Report)}?id={UID}");

    public void ReportButton2() => Game.OpenPage($"{ST.sys(Help)}?id={UID}");

    public void CopyButton()
    {
        Game.Clipboard.Copy($"{UID}");
        KZ_MessageClass.ShowSys(Copied);
    }

    public void CloseButton() => DestroyUI();
}
