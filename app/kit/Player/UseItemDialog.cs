namespace Lanterns.App;

/// <summary>Offers to restore stamina with a fruit or magic stones, and asks again before using them.</summary>
public sealed class UseItemDialog : Window<UseItemDialog>, IWindow
{
    private const int TooTired = 1300194, FillUp = 1303302, IsFull = 605, Restored = 604;

    private const int NoFruit = 926, UseFruit = 925, NoStone = 602, UseStone = 608;

    [Child] private readonly UIFadeInOut fadeInOut = null!;
    [Child("Text2")] private readonly Text why = null!;
    [Child("ItemButton/ButtonGraphic/Count")] private readonly Text fruits = null!;
    [Child("MagicStoneButton/ButtonGraphic/Count")] private readonly Text stones = null!;

    private Component screen = null!;

    public static string Layout => "UseItemDialog";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>For players who ask for it themselves.</summary>
    /// <param name="screen">runs the request, which ends with it</param>
    public static void Offer(Component screen)
    {
        if (Data.playerData.stamina >= Data.playerData.maxStamina)
        {
            KZ_MessageClass.ShowSys(IsFull);
        }
        else
        {
            CreateUI()?.Show(screen, FillUp);
        }
    }

    /// <summary>For players who have too little stamina for a quest.</summary>
    public static void Help(Component screen) => CreateUI()?.Show(screen, TooTired);

    public void StaminaUseItem() => Use(Data.systemItem.staminaTicket, 1, NoFruit, ST.sys(UseFruit), useTicket: true);

    public void StaminaUseMagicStone() => Use(
        Data.playerData.totalMagicStone, Data.staminaPrice, NoStone, ST.Count(UseStone, Data.staminaPrice), useTicket: false);

    public void StaminaCancel() => DestroyUI();

    /// <summary>How many the player has, as a button that uses one says it: "(7)", and "(99+)" for more than fits.</summary>
    public static string CountOf(int owned) => owned > 99 ? "(99+)" : $"({owned})";

    private static IEnumerator SendClientRecoverStamina(bool useTicket)
    {
        KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "staminarecover");
        if (!useTicket)
        {
            KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "cubeuse");
        }
        var ask = new Ask<KZ_ClientRecoverStamina>(request => request.Execute(useTicket ? 1 : 0));
        yield return ask.Run();
        if (ask.Reply != null)
        {
            KZ_MessageClass.ShowSys(Restored);
        }
    }

    private void Show(Component screen, int reason)
    {
        this.screen = screen;
        Node.Active = true;
        why.Id = reason;
        fadeInOut.ScaleEffect(0.2f, false);
        fruits.Words = CountOf(Data.systemItem.staminaTicket);
        stones.Words = CountOf(Data.playerData.totalMagicStone);
    }

    private void Use(int count, int price, int none, string question, bool useTicket)
    {
        if (count < price)
        {
            KZ_MessageClass.ShowSys(none);
            return;
        }
        DestroyUI();
        KZ_MessageDialogClass.Show(question, () => screen.StartTask(SendClientRecoverStamina(useTicket)));
    }
}
