namespace Lanterns.App;

/// <content>What greets the player, one after another, and how home comes and goes.</content>
public sealed partial class KZ_MainInfoClass
{
    private const int HelpedOthers = 1303202;

    protected override void Enter()
    {
        KZ_BannerClass.CreateUI();
        KZ_ShortCutClass.CreateUI()?.Show();
        StartTask(Schedule());
    }

    protected override IEnumerator Leave()
    {
        KZ_ShortCutClass shortcuts = KZ_ShortCutClass.instance!;
        shortcuts.Hide();
        KZ_BannerClass.instance?.Hide();
        while (!shortcuts.IsEffectEnd())
        {
            yield return null;
        }
        shortcuts.Node.Active = false;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        KZ_ShortCutClass.DestroyUI();
        KZ_BannerClass.DestroyUI();
    }

    private IEnumerator Schedule()
    {
        yield return 0.25f;
        if (Data.friendPointAdd > 0)
        {
            KZ_PresentDialogClass.SetMsg(ST.s(HelpedOthers));
            KZ_PresentDialogClass.Show(new KZ_Gift { friendPoint = Data.friendPointAdd });
            yield return KZ_PresentDialogClass.IsGone;
            Data.friendPointAdd = 0;
        }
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
        if (!Data.noticeFlag)
        {
            Data.noticeFlag = true;
            KZ_MainButtonBarClass.instance!.NoticeButtonClick();
        }
        yield return KZ_NoticeMainClass.IsGone;
        KZ_BannerClass.instance?.Show();
        if (!Data.purchaseLogChecked)
        {
            Data.purchaseLogChecked = true;
            KZ_InAppPurchaser.Ready.CheckUnreceivedPurchase();
        }
        if (Data.charLockDirty.Count > 0 || Data.charUnlockDirty.Count > 0)
        {
            KZ_CharLockUploadClass.UpdateLoad();
        }
        KZ_TutorialClass.Home(0);
    }
}
