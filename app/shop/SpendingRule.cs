namespace Lanterns.App;

/// <summary>The limits and warnings before a purchase. They depend on the player's language.</summary>
public static class SpendingRule
{
    private const int GoOn = 616;

    /// <summary>In yen. Adults have no limit.</summary>
    public static int MonthsLimit => Data.AgeConfirm switch
    {
        KZ_AgeConfirmClass.Under13 => 5000,
        KZ_AgeConfirmClass.Under20 => 30000,
        _ => int.MaxValue,
    };

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static KZ_Localization Language => KZ_ProjectSetting.Instance.localization;

    /// <summary>Call this before opening the store.</summary>
    /// <returns>false if the player was told why they can't enter, or is asked something first</returns>
    public static bool LetsIn() => LetsSpend(0);

    /// <summary>Goes on with a purchase, at once or after the player has confirmed it.</summary>
    /// <param name="price">the price in the table</param>
    public static void Check(float price, Action goOn)
    {
        int[] thresholds = Language == KZ_Localization.TraditionalChinese
            ? [Data.expenseWarning1, Data.expenseWarning2, Data.expenseWarning3] : [];
        int crossed = Array.Find(thresholds, threshold => threshold >= 1 && Data.TotalExpense < threshold && price + Data.TotalExpense > threshold);
        if (crossed > 0)
        {
            TradeDialog.Ask(string.Format(ST.sys(GoOn), $"NT${crossed:#,0}"), "Age/GoOn", goOn)?.Shows("warning");
        }
        else if (LetsSpend(price))
        {
            goOn();
        }
    }

    private static bool LetsSpend(float price)
    {
        if (Language != KZ_Localization.Japanese)
        {
            return true;
        }
        if (Data.AgeConfirm == 0)
        {
            KZ_AgeConfirmClass.CreateUI()?.ShowChooseAge();
            return false;
        }
        if (price + Data.TotalExpense > MonthsLimit)
        {
            KZ_AgeConfirmClass.ShowLimit();
            return false;
        }
        return true;
    }
}
