namespace Lanterns.App;

/// <summary>The presents for a player who has been away for a long time.</summary>
public sealed class KZ_WelcomeBackBonusClass : StampSheet<KZ_WelcomeBackBonusClass>, IWindow
{
    public static string Layout => "WelcomeBackBonusLayer";

    protected override KZ_LoginGift Gifts => KZ_WelcomeBackGiftTable.Instance.welcomeBackGift;

    protected override ref int Seen => ref KZ_GlobalData.Instance.welcomeBackDayCount;

    protected override int Reached => KZ_GlobalData.Instance.welcomeBackDayCountNew;
}
