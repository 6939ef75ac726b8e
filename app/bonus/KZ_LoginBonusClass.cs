using System.Globalization;

namespace Lanterns.App;

/// <summary>The presents of this month.</summary>
public sealed class KZ_LoginBonusClass : StampSheet<KZ_LoginBonusClass>, IWindow
{
    [Child("MonText")] private readonly Text month = null!;

    public static string Layout => "LoginBonusLayer";

    protected override KZ_LoginGift Gifts => KZ_LoginGiftTable.Instance.loginGift;

    protected override ref int Seen => ref KZ_GlobalData.Instance.monthLoginCount;

    protected override int Reached => KZ_GlobalData.Instance.newMonthLoginCount;

    protected override void OnCreated()
    {
        base.OnCreated();
        bool isEnglish = KZ_ProjectSetting.Instance.localization == KZ_Localization.English;
        month.Words = Gifts.month is < 1 or > 12 ? ""
            : isEnglish ? CultureInfo.InvariantCulture.DateTimeFormat.GetMonthName(Gifts.month) : Gifts.month + "月";
    }
}
