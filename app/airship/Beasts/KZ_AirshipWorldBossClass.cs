namespace Lanterns.App;

/// <summary>Lists the great beasts: their life, their remaining time, and the price of an attack.</summary>
public sealed class KZ_AirshipWorldBossClass : Window<KZ_AirshipWorldBossClass>, IWindow
{
    [Child("List")] private readonly ListView list = null!;
    [Child] private readonly UIFadeInOut slide = null!;

    public static string Layout => "AirshipWorldBossLayer";

    protected override bool KeepsBackKey => true;

    protected override string OpeningSound => "Tab";

    /// <summary>Asks the server for the beasts, and opens the list over the hangar.</summary>
    public static IEnumerator Open()
    {
        Ask<KZ_ClientGetAirshipWorldBoss> ask = ShipAsk.For<KZ_ClientGetAirshipWorldBoss>(
            "ClientGetAirshipWorldBoss Fail", static request => request.Execute());
        yield return ask.Run();
        if (ask.Reply != null)
        {
            CreateUI()?.Show();
        }
    }

    public void Show()
    {
        Node.Active = true;
        // This music continues during the attack.
        JX_BGMClass.instance?.Play(AirshipFeature.BeastMusic);
        slide.MoveEffect(ScreenCmd.Outside(1100), 0, UIFadeInOut.DefSpeed, false);
        list.Show(KZ_GlobalData.Instance.airShipBossList, static (cell, boss) => cell.Get<KZ_AirshipWorldBossButtonClass>()!.SetInfo(boss));
    }

    public void OnBackButtonClick()
    {
        DestroyUI();
        JX_BGMClass.instance?.Play(AirshipFeature.HangarMusic);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        KZ_AirshipWorldBossLogClass.DestroyUI();
        KZ_AirshipWorldBossRewardClass.DestroyUI();
    }
}
