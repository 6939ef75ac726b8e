namespace Lanterns.App;

/// <summary>Restores energy for a ticket or a magic stone.</summary>
public sealed class EnergyDialog : Window<EnergyDialog>, IWindow
{
    private const int IsFull = 829, NoStone = 602, NoTicket = 830, Filled = 831;

    [Child("Paper")] private readonly UIFadeInOut popIn = null!;
    [Child("Paper/TicketButton/ButtonGraphic/Count")] private readonly Text tickets = null!;
    [Child("Paper/StoneButton/ButtonGraphic/Count")] private readonly Text stones = null!;

    public static string Layout => "EnergyDialog";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public static void Show()
    {
        if (CreateUI() is { } dialog)
        {
            dialog.Node.Active = true;
            dialog.popIn.ScaleEffect(0.2f, false);
            dialog.tickets.Write($"({Data.systemItem.energyTicket})");
            dialog.stones.Write($"({Data.playerData.totalMagicStone})");
        }
    }

    public void RecoverEnergyButton() => Use(Data.playerData.totalMagicStone, NoStone, useTicket: false);

    public void RecoverEnergyTicketButton() => Use(Data.systemItem.energyTicket, NoTicket, useTicket: true);

    public void RecoverEnergyCancelButton() => DestroyUI();

    private void Use(int count, int none, bool useTicket)
    {
        if (Data.playerData.energy >= Data.playerData.fullEnergy)
        {
            KZ_MessageClass.ShowSys(IsFull);
        }
        else if (count < 1)
        {
            KZ_MessageClass.ShowSys(none);
        }
        else
        {
            StartTask(ClientRecoverEnergy(useTicket));
        }
    }

    private static IEnumerator ClientRecoverEnergy(bool useTicket)
    {
        var ask = new Ask<KZ_ClientRecoverEnergy>(request => request.Execute(useTicket ? 1 : 0))
        {
            Refused = static request => KZ_MessageClass.Show(request.promptMsg),
        };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            KZ_MessageClass.ShowSys(Filled);
        }
        if (ask.IsAnswered)
        {
            DestroyUI();
        }
    }
}
