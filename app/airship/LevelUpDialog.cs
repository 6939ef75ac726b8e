namespace Lanterns.App;

/// <summary>Upgrades something on the ship, by as many levels as the player wants and can afford.</summary>
public abstract class LevelUpDialog<TSelf> : Window<TSelf>
    where TSelf : LevelUpDialog<TSelf>, IWindow
{
    /// <summary>Texts of the layout.</summary>
    private const int TooFewItems = 98, Question = 99;

    private const int TooLittleMoney = 301;

    private static readonly Color Plain = Color.Parse("5E3F38"), Warning = Color.Parse("B8432E");

    [Child] private readonly UIFadeInOut fade = null!;
    [Child] private readonly UITextMeshClass texts = null!;
    [Child("LevelText")] private readonly Stepper LevelText = null!;
    [Child("Order/MoneyCount")] private readonly Cost MoneyCount = null!;
    [Child("Order/ItemCount")] private readonly Cost ItemCount = null!;
    [Child("Order/DecText")] private readonly Text DecText = null!;
    [Child("Order/OKButton")] private readonly Button OKButton = null!;
    [Child("Order/OKButton/ButtonGraphic/Off")] private readonly Node okIsOff = null!;

    private int CurExp, MaxLevel, LevelIndex;

    /// <summary>An index in the level table.</summary>
    public int TargetLevelIndex { get; private set; }

    public int TotalPrice { get; private set; }

    public int TotalExp { get; private set; }

    protected static KZ_GlobalData Data => KZ_GlobalData.Instance;

    protected override bool KeepsBackKey => true;

    /// <summary>The text for the highest level.</summary>
    protected abstract int AtTheTop { get; }

    public void OKButtonClick() => StartTask(Buy());

    public void CancelButtonClick() => DestroyUI();

    /// <param name="around">the text around the level, such as "Lv {0}"</param>
    protected void Open(int exp, int levels, string around)
    {
        KZ_AirShipDefine define = KZ_AirShipDefine.Instance;
        (CurExp, MaxLevel) = (exp, Math.Min(levels, define.levelTable.Count));
        LevelIndex = Math.Max(0, Math.Min(define.FindExpDefineIndexByExp(exp), MaxLevel - 1));
        LevelText.Around = around;
        LevelText.Changed = level => SetTargetLevel(level - 1);
        Node.Active = true;
        fade.ScaleEffect(0.2f, 1.15f, 5, true);
        SetTargetLevel(LevelIndex + 1);
    }

    /// <summary>Called when the player chooses another level.</summary>
    /// <param name="target">null at the highest level</param>
    protected abstract void ShowLevels(int level, int? target);

    protected abstract IEnumerator Buy();

    /// <summary>The player can go up to the first level that they can't afford, which shows its price.</summary>
    private void SetTargetLevel(int target)
    {
        (TargetLevelIndex, TotalPrice, TotalExp) = (LevelIndex, 0, 0);
        int money = Data.playerData.playerMoney, items = Data.GetExGachaTicketData(KZ_AirShipDefine.Instance.expItemID).count;
        while (TargetLevelIndex < target && TargetLevelIndex + 1 < MaxLevel && money >= TotalPrice && items >= TotalExp)
        {
            KZ_AirShipLevelDefine row = KZ_AirShipDefine.Instance.levelTable[++TargetLevelIndex];
            TotalPrice += row.price;
            TotalExp = row.exp - CurExp;
        }
        bool isTop = TargetLevelIndex == LevelIndex;
        bool canPay = MoneyCount.Show(Currency.Money, TotalPrice) & ItemCount.Show(Currency.Tickets(KZ_AirShipDefine.Instance.expItemID), TotalExp);
        int level = TargetLevelIndex + 1;
        LevelText.Show(isTop ? level : LevelIndex + 2, canPay ? MaxLevel : level, level);
        (okIsOff.Active, OKButton.Enabled) = (isTop || !canPay, !isTop && canPay);
        ShowLevels(LevelIndex, isTop ? null : TargetLevelIndex);

        DecText.Color = canPay ? Plain : Warning;
        DecText.Words = isTop ? ST.s(texts.GetStartID() + AtTheTop)
            : money < TotalPrice ? ST.sys(TooLittleMoney)
            : ST.s(texts.GetStartID() + (canPay ? Question : TooFewItems));
    }
}
