namespace Lanterns.App;

/// <summary>Lists the great beasts: their life, their remaining time, and the price of an attack.</summary>
public sealed class KZ_AirshipWorldBossClass : Window<KZ_AirshipWorldBossClass>, IWindow
{
    [Child("List")] private readonly ListView list = null!;
    [Child] private readonly UIFadeInOut slide = null!;
    [Child("Tickets")] private readonly Node tickets = null!;
    [Child("Tickets/Icon")] private readonly JX_SlotIconClass ticketIcon = null!;
    [Child("Tickets/Name")] private readonly Text ticketName = null!;
    [Child("Tickets/Count")] private readonly Text count = null!;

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
        ShowTickets(KZ_GlobalData.Instance.airShipBossList
            .Select(static boss => KZ_AirShipWorldBossTable.Instance.Find(boss.bossID)?.ticketID ?? 0).FirstOrDefault(static ticket => ticket > 0));
    }

    public void OnBackButtonClick()
    {
        DestroyUI();
        JX_BGMClass.instance?.Play(AirshipFeature.HangarMusic);
    }

    /// <summary>What an attack costs, and how much of it the player has.</summary>
    private void ShowTickets(int ticket)
    {
        tickets.Active = ticket > 0;
        ticketIcon.SetTicketIcon(ticket);
        ticketName.Words = ST.s(ST.EXTICKET + ticket);
        count.Write($"{KZ_GlobalData.Instance.GetExGachaTicketData(ticket).count}");
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        KZ_AirshipWorldBossLogClass.DestroyUI();
        KZ_AirshipWorldBossRewardClass.DestroyUI();
    }
}
