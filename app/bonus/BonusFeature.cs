namespace Lanterns.App;

internal sealed class BonusFeature : Feature
{
    /// <summary>The digest of the news that the player has seen.</summary>
    private const string NewsSeen = "NewsSeen";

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

    /// <summary>
    /// Opens the notice board if there is news that the player hasn't seen, but not in the first hour of the game.
    /// </summary>
    private static IEnumerator TellNews()
    {
        Preferences memory = Game.Current.Preferences;
        // The digest of the news on this device, which may be older than the server's.
        string news = KZ_NoticeTable.Instance.md5;
        if (!Data.noticeFlag && Data.CheckQuestClear(KZ_Define.FIRST_ISLAND) && memory.Get(NewsSeen, "") != news)
        {
            memory.Set(NewsSeen, news);
            KZ_MainButtonBarClass.instance!.NoticeButtonClick();
        }
        Data.noticeFlag = true;
        yield return KZ_NoticeMainClass.IsGone;
        KZ_BannerClass.instance?.Show();
    }
}
