namespace Lanterns.App;

/// <summary>The presents for somebody who was away for long.</summary>
public sealed class KZ_WelcomeBackBonusClass : StampSheet<KZ_WelcomeBackBonusClass>, IWindow
{
    public static string Layout => "WelcomeBackBonusLayer";

    protected override KZ_LoginGift Gifts => KZ_WelcomeBackGiftTable.Instance.welcomeBackGift;

    protected override (int Seen, int Reached) Days
    {
        get => (KZ_GlobalData.Instance.welcomeBackDayCount, KZ_GlobalData.Instance.welcomeBackDayCountNew);
        set => KZ_GlobalData.Instance.welcomeBackDayCount = value.Seen;
    }

    protected override int Columns => 5;

    protected override float Step => 196;
}
