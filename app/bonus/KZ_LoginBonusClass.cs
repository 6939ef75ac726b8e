using System.Globalization;

namespace Lanterns.App;

/// <summary>The presents of this month.</summary>
public sealed class KZ_LoginBonusClass : StampSheet<KZ_LoginBonusClass>, IWindow
{
    [Child("MonText")] private readonly Text month = null!;

    public static string Layout => "LoginBonusLayer";

    protected override KZ_LoginGift Gifts => KZ_LoginGiftTable.Instance.loginGift;

    protected override (int Seen, int Reached) Days
    {
        get => (KZ_GlobalData.Instance.monthLoginCount, KZ_GlobalData.Instance.newMonthLoginCount);
        set => KZ_GlobalData.Instance.monthLoginCount = value.Seen;
    }

    protected override int Columns => 7;

    protected override float Step => 140;

    protected override void OnCreated()
    {
        base.OnCreated();
        bool isEnglish = KZ_ProjectSetting.Instance.localization == KZ_Localization.English;
        month.Words = Gifts.month is < 1 or > 12 ? ""
            : isEnglish ? CultureInfo.InvariantCulture.DateTimeFormat.GetMonthName(Gifts.month) : Gifts.month + "月";
    }
}
