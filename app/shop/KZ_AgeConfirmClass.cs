namespace Lanterns.App;

/// <summary>
/// Asks Japanese players for their age, which limits what they can spend in a month. Minors need their parents' consent.
/// </summary>
public sealed class KZ_AgeConfirmClass : Window<KZ_AgeConfirmClass>, IWindow
{
    public const int Under13 = 1, Under20 = 2, Grown = 3;

    private const int ParentsKnow = 9005, AskFirst = 9006, LimitReached = 9008, Limit = 9007;

    [Child] private readonly UIFadeInOut fade = null!;

    public static string Layout => "AgeConfirmLayer";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Says that a purchase would exceed this month's limit.</summary>
    public static void ShowLimit() => TradeDialog.Tell(ST.sys(LimitReached))?
        .Shows("lock")
        .Note(string.Format(ST.sys(Limit), $"¥{SpendingRule.MonthsLimit:#,0}"));

    public void ShowChooseAge()
    {
        Node.Active = true;
        fade.ScaleEffect(0.2f, true);
    }

    public void ChooseAge13Button() => AskParents(Under13);

    public void ChooseOver13Button() => AskParents(Under20);

    public void ChooseOver20Button()
    {
        Data.AgeConfirm = Grown;
        DestroyUI();
    }

    public void ChooseCloseButton() => DestroyUI();

    private static void AskParents(int age)
    {
        DestroyUI();
        TradeDialog.Ask(ST.sys(ParentsKnow), "Age/TheyDo", () => Data.AgeConfirm = age)?
            .Shows("home")
            .Declines("Age/NotYet", static () => TradeDialog.Tell(ST.sys(AskFirst))?.Shows("home"));
    }
}
