namespace Lanterns.App;

internal sealed class BonusFeature : Feature
{
    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public override IEnumerable<LoginStep> LoginSteps =>
    [
        new LoginStep<KZ_ClientGetLoginGiftTable>(LoginTurn.Gifts, static request => request.Execute())
        {
            IsDue = static _ => KZ_LoginGiftTable.Instance is var table &&
                (table.loginGift.month != Data.curMonth || table.md5 != Data.md5LoginGift),
        },
        new LoginStep<KZ_ClientGetWelcomeBackGiftTable>(LoginTurn.WelcomeBack, static request => request.Execute())
        {
            IsDue = static _ => Data.md5WelcomeBackGift.Length > 0 &&
                Data.md5WelcomeBackGift != KZ_WelcomeBackGiftTable.Instance.md5,
        },
    ];

    public override IEnumerable<(GreetingTurn Turn, Func<IEnumerator> Greet)> Greetings =>
        [(GreetingTurn.Stamps, GiveStamps), (GreetingTurn.News, TellNews)];

    private static IEnumerator GiveStamps()
    {
        if (KZ_LoginGiftTable.Instance.loginGift.totalDay > 0 && Data.monthLoginCount != Data.newMonthLoginCount)
        {
            KZ_LoginBonusClass.CreateUI()?.Show();
        }
        yield return KZ_LoginBonusClass.IsGone;
        if (Data.welcomeBackDayCount != Data.welcomeBackDayCountNew)
        {
            KZ_WelcomeBackBonusClass.CreateUI()?.Show();
        }
        yield return KZ_WelcomeBackBonusClass.IsGone;
        if (Data.eventLoginGift.totalDay > 0 && Data.eventLoginCount != Data.eventLoginCountNew)
        {
            KZ_LoginBonusExClass.CreateUI()?.Show();
        }
        yield return KZ_LoginBonusExClass.IsGone;
    }

    private static IEnumerator TellNews()
    {
        if (!Data.noticeFlag)
        {
            Data.noticeFlag = true;
            KZ_MainButtonBarClass.instance!.NoticeButtonClick();
        }
        yield return KZ_NoticeMainClass.IsGone;
        KZ_BannerClass.instance?.Show();
    }
}
