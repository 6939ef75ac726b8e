namespace Lanterns.App;

/// <summary>The menu for voyages, daily voyages and great beasts.</summary>
public sealed class KZ_AirshipQuestMenuClass : Window<KZ_AirshipQuestMenuClass>, IWindow
{
    /// <summary>The worlds of the voyages.</summary>
    private const int Tale = 0, Daily = 1;

    [Child("Paper")] private readonly UIFadeInOut paper = null!;
    [Child("Paper/RaidBossButton/Himts")] private readonly Node sighted = null!;

    public static string Layout => "AirshipQuestMenuLayer";

    protected override bool KeepsBackKey => true;

    public void Show()
    {
        Node.Active = true;
        sighted.Active = AirshipFeature.CanAttackBeast;
        paper.MoveEffect(ScreenCmd.Outside(1000), 0, false);
    }

    public void CloseButtonClick() => DestroyUI();

    public void MainButtonClick() => Open(Tale);

    public void DailyButtonClick() => Open(Daily);

    public void RaidBossButtonClick() => StartTask(LookForBeasts());

    /// <summary>Stays open if the server doesn't answer.</summary>
    private static IEnumerator LookForBeasts()
    {
        yield return KZ_AirshipWorldBossClass.Open();
        if (KZ_AirshipWorldBossClass.instance != null)
        {
            DestroyUI();
        }
    }

    private static void Open(int world)
    {
        DestroyUI();
        KZ_AirshipQuestListClass.Open(world);
    }
}
